/*
 * Shows a button that opens a sheet with a list of manuals, one row for each key of a text table.
 * A row opens the page AboutPdf with the name of the document and a translated heading, and then
 * closes the sheet. Whether the sheet is open is the only state, and it lives in the button
 * itself.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import type { DocumentKey } from '@/ui/documents/legalDocuments';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Row } from '@/ui/Row';
import { Sheet } from '@/ui/Sheet';
import { TapArea } from '@/ui/TapArea';
import { isPad, radius, size, tone, widthPercentageToDP } from '@/ui/theme';
import { NewFeedManualBanner } from './texts';

const texts = textTable({
  heading: ['Select a manual of Varnel TH App', 'เลือกคู่มือการใช้งาน Varnel TH App'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** By document. */
const manuals = textTable({
  MutualFundAccount: [
    'Varnel TH Application create user\naccount and open Mutual Fund account',
    'การสมัครใช้บริการ Varnel TH App\nและเปิดบัญชีกองทุนรวม',
  ],
  MutualFundTransaction: [
    'Mutual Fund transaction\n(Buy / Redeem / Switching )',
    'การทำรายการกองทุนรวม\n(ซื้อ / ขาย / สับเปลี่ยน)',
  ],
  PVDOnboard: ['Register to use Provident Fund', 'ลงทะเบียนใช้งานกองทุนสำรองเลี้ยงชีพ'],
  PVDConvertCustomer: ['How to verify Provident Fund account', 'ยืนยันบัญชีกองทุนสำรองเลี้ยงชีพ'],
  ChangeInvestmentPlan: ['Change investment plan', 'การจัดการแผนการลงทุน'],
  ChangeContributionRate: ['Change contribution rate', 'การเปลี่ยนอัตราเงินสะสม'],
  PVDReport: ['Provident Fund report', 'รายงานกองทุนสำรองเลี้ยงชีพ'],
});
/**
 * Names that are keys of the table and of the documents as well. The cast of Object.keys below
 * isn't checked against this, so a key added to manuals has to be a DocumentKey too.
 */
type Manual = DocumentKey & keyof typeof manuals;

/** What stands over the document, where the words of the list are too many. */
const headings: Partial<typeof manuals> = textTable({
  MutualFundTransaction: ['Mutual Fund transaction', 'การทำรายการกองทุนรวม'],
  PVDOnboard: ['Register to use\nProvident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพ'],
  PVDConvertCustomer: ['How to verify\nProvident Fund account', 'ยืนยันบัญชี\nกองทุนสำรองเลี้ยงชีพ'],
});

/** Offers the manuals of the app by their topics. */
export function NewManualButton() {
  const t = useText();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // The heading is translated here, so the page receives a finished string in the language of the
  // moment of the tap.
  const read = (documentName: Manual) => {
    // The shorter words win where there are some: PVDOnboard takes its two lines from headings,
    // while PVDReport has no entry there and keeps its words from the list.
    go('AboutPdf', { documentName, name: t(headings[documentName] ?? manuals[documentName]) });
    // Nothing else resets the state after a choice: without this, isOpen would stay true and the
    // sheet would remain up.
    close();
  };
  return (
    <>
      <TapArea onPress={() => setOpen(true)} style={(pressed) => [styles.button, pressed && styles.pressed]}>
        <Icon name="book" size={size(24)} color={tone.blue} />
        <AppText type="t14" style={styles.words}>
          {t(NewFeedManualBanner[0])}
        </AppText>
        <Icon name="right" size={size(24)} color={tone.blue} />
      </TapArea>
      <Sheet visible={isOpen} onClose={close} label={t(texts.heading)} heading="required">
        <ScrollView style={styles.list} bounces={false}>
          {(Object.keys(manuals) as Manual[]).map((name) => (
            <Row key={name} title={t(manuals[name])} onPress={() => read(name)} />
          ))}
        </ScrollView>
        <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={close} style={styles.cancel} />
      </Sheet>
    </>
  );
}

/**
 * In list, flexShrink lets the scroll view become shorter than its rows, which then scroll, so
 * that the cancel button keeps its room below them.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: size(16),
    width: widthPercentageToDP(isPad ? 80 : 87),
    height: size(48),
    marginTop: size(16),
    paddingHorizontal: size(16),
    borderRadius: radius.full,
    backgroundColor: tone.white,
  },
  pressed: { backgroundColor: tone.sky },
  words: { flex: 1 },
  list: { flexShrink: 1 },
  cancel: { marginTop: size(24) },
});
