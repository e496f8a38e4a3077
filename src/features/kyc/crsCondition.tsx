/*
 * Shows the FATCA and CRS terms and, once the box is ticked, saves the tax record that the page
 * before passed in as `body`. Applicants and existing customers share the page: `isApplication`
 * decides whether sending is checked first, which account the record is saved for and where the
 * way leads afterwards. While `send` runs, `busy` drives the loader and takes the back action from
 * the header. Box and button stand at the end of the scrolled text, and a floating button leads
 * there.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { back, go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { saveTaxRecord } from '@/services/account-opening/taxResidences';
import type { TaxRecord } from '@/shared/taxRecord';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BelowLoader } from '@/ui/BelowLoader';
import { Checkbox } from '@/ui/Checkbox';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, shadow, size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { useGoesOn } from '@/ui/useGoesOn';
import { useLasting } from '@/ui/useLasting';
import { isApplication, taxTexts, useTaxAccount } from './TaxPage';

const texts = textTable({
  title: ['FATCA and CRS Terms and\nConditions', 'ข้อตกลงและเงื่อนไขภายใต้\nเกณฑ์ FATCA และ CRS'],
  agree: [
    'I hereby acknowledge and agree to the terms and conditions specified herein, which include acknowledging the disclosure of information, and authorizing the Company to debit funds in account and/or to terminate banking/business relationship.',
    'ข้าพเจ้ารับทราบและตกลงตามข้อตกลงและเงื่อนไขที่ระบุไว้ในเอกสารนี้ ซึ่งรวมถึงการรับทราบการเปิดเผยข้อมูล การยินยอมให้บริษัทหักเงินในบัญชี และ/หรือการยุติความสัมพันธ์ทางธนาคาร/ทางธุรกิจ',
  ],
  toEnd: ['Go to the end of the text', 'ไปที่ท้ายข้อความ'],
  saved: ['Your tax residence has been saved', 'บันทึกถิ่นที่อยู่ทางภาษีของท่านแล้ว'],
  agreeFirst: ['Please tick the box to agree to the terms', 'กรุณาทำเครื่องหมายเพื่อยอมรับข้อตกลง'],
});

/** Each section: its title, what it begins with, and its points. */
const sections = [
  textTable({
    title: ['Confirmation and Change of Status', 'การยืนยันและการเปลี่ยนแปลงสถานะ'],
    opening: [
      'I confirm that the information given above is true, complete, accurate and current.',
      'ข้าพเจ้าขอยืนยันว่าข้อมูลที่ให้ไว้ข้างต้นเป็นความจริง ครบถ้วน ถูกต้อง และเป็นปัจจุบัน',
    ],
    1: [
      'I understand that if any information on this form, or on Form W-8BEN or Form W-9, is false, inaccurate or incomplete, the Company may at its sole discretion end its relationship with me, in whole or in part.',
      'ข้าพเจ้าเข้าใจดีว่า หากข้อมูลในแบบฟอร์มนี้ หรือในแบบฟอร์ม W-8BEN หรือ W-9 เป็นเท็จ ไม่ถูกต้อง หรือไม่ครบถ้วน บริษัทมีสิทธิใช้ดุลยพินิจแต่เพียงฝ่ายเดียวที่จะยุติความสัมพันธ์กับข้าพเจ้า ไม่ว่าทั้งหมดหรือบางส่วน',
    ],
    2: [
      'I agree to notify the Company, and to hand in the documents that it requires, within 30 days of any change of circumstances that makes this information incorrect.',
      'ข้าพเจ้าตกลงแจ้งให้บริษัททราบและส่งเอกสารที่บริษัทร้องขอ ภายใน 30 วันนับจากวันที่มีเหตุการณ์เปลี่ยนแปลงซึ่งทำให้ข้อมูลนี้ไม่ถูกต้อง',
    ],
    3: [
      'If I do not do so, or if I give false information about my status, the Company may at its sole discretion end its relationship with me, in whole or in part.',
      'หากข้าพเจ้าไม่ดำเนินการดังกล่าว หรือให้ข้อมูลอันเป็นเท็จเกี่ยวกับสถานะของข้าพเจ้า บริษัทมีสิทธิใช้ดุลยพินิจแต่เพียงฝ่ายเดียวที่จะยุติความสัมพันธ์กับข้าพเจ้า ไม่ว่าทั้งหมดหรือบางส่วน',
    ],
  }),
  textTable({
    title: [
      'Disclosure of information and authorization for debiting funds in account',
      'การเปิดเผยข้อมูล\nและความยินยอมในการหักเงินในบัญชี',
    ],
    opening: ['I irrevocably agree that:', 'ข้าพเจ้าตกลงให้ความยินยอมที่ไม่อาจยกเลิกเพิกถอนได้แก่บริษัทในเรื่องต่อไปนี้'],
    1: [
      'The Company may disclose my name, address, tax identification number, account number, FATCA status, the balance and value of my account and its transactions to its related entities, and to domestic and foreign tax authorities, the U.S. Internal Revenue Service (IRS) among them.',
      'บริษัทอาจเปิดเผยชื่อ ที่อยู่ เลขประจำตัวผู้เสียภาษี หมายเลขบัญชี สถานะตามเกณฑ์ FATCA จำนวนเงินหรือมูลค่าคงเหลือในบัญชี และรายการเคลื่อนไหวของบัญชี ให้แก่บริษัทที่เกี่ยวข้อง และหน่วยงานจัดเก็บภาษีทั้งในประเทศและต่างประเทศ ซึ่งรวมถึงกรมสรรพากรสหรัฐอเมริกา (IRS)',
    ],
    2: [
      'The Company may debit my account, or withhold from the money that I am to receive, the amounts that these authorities require.',
      'บริษัทอาจหักเงินจากบัญชีของข้าพเจ้า หรือหัก ณ ที่จ่ายจากเงินที่ข้าพเจ้าจะได้รับ ตามจำนวนที่หน่วยงานดังกล่าวกำหนด',
    ],
    3: [
      'If I do not provide the information needed to determine whether I am a U.S. person or somebody whose account must be reported, the Company may end its relationship with me.',
      'หากข้าพเจ้าไม่ให้ข้อมูลที่จำเป็นต่อการพิจารณาว่าข้าพเจ้าเป็นบุคคลอเมริกันหรือเป็นผู้ที่ต้องถูกรายงานข้อมูลบัญชี บริษัทมีสิทธิยุติความสัมพันธ์กับข้าพเจ้า',
    ],
  }),
];

/**
 * Takes title and opening out of each section and numbers all that is left. Any further key in a
 * section would therefore appear as a point, with the key as its number.
 */
function Terms() {
  const t = useText();
  // Keys such as 1, 2 and 3 are listed in ascending order by the language, however they are
  // written down, so the points come out as '1.', '2.', '3.'. The English title serves as the
  // React key and has to differ between sections.
  return sections.map(({ title, opening, ...points }) => (
    <View key={title.english} style={styles.section}>
      <AppText type="b16" role="heading">
        {evenLines(t(title))}
      </AppText>
      <AppText type="t14">{t(opening)}</AppText>
      {Object.entries(points).map(([number, point]) => (
        <View key={number} style={styles.point}>
          <AppText type="t14" style={styles.number}>{`${number}.`}</AppText>
          <AppText type="t14" style={styles.words}>
            {t(point)}
          </AppText>
        </View>
      ))}
    </View>
  ));
}

/** What the customer agrees to with the tax form. It is sent from here. */
export default function CrsCondition({
  route: { params: { message, body = {} } = {} },
}: PageProps<{ message: string; body: TaxRecord }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Undefined for the message 'open_mf', otherwise the customer's account, or an empty string if
  // the store has none. Without params the message is undefined, which counts as an existing
  // customer.
  const account = useTaxAccount(message);
  const { height: screen } = useWindowDimensions();
  const [agrees, setAgrees] = useState(false);
  // Holds true while sending and undefined otherwise; the comparison below makes a plain boolean
  // of it.
  const [busy, setBusy] = useBusy<true>();
  const isSending = useLasting(busy === true);
  // Lets the floating button scroll the text to its end.
  const text = useRef<ComponentRef<typeof ScrollView>>(null);
  // The distance follows the window: at a height of 800 it is 240. `watch` has to be spread onto
  // the `ScrollView`, as it is what ties the hook to the scrolling.
  const { goesOn, watch } = useGoesOn(screen * 0.3);
  // Runs in a fixed order: mark as busy, check an application, save, move on, clear the mark.
  const send = async () => {
    // Noted before anything is awaited, so that the answer below tells whether the customer is
    // still on this page.
    const isHere = noteHere();
    setBusy(true);
    // Only an application is checked; for an existing customer the `&&` stops before the call. If
    // it may no longer be sent, the busy mark is cleared and nothing is saved.
    if (isApplication(message) && !(await mayStillSend())) return setBusy(undefined);
    const isSaved = await saveTaxRecord(body, account);
    // A save that didn't succeed shows the error page and then still reaches the last line, so the
    // form can be sent again.
    if (!isSaved) go('crsFormError');
    else if (isApplication(message)) {
      // 'id card' marks the first pass: the bank page then writes its milestone '7' and sends with
      // that key. An applicant who has left in the meantime isn't moved.
      if (isHere()) go('UploadBankDetails', { message: 'id card', type: '' });
    } else {
      // Only the change of page depends on the customer still being here. The notice appears in
      // either case, since the record has been saved wherever they are now.
      if (isHere()) goToTab('Feed');
      dispatch(showAlert({ type: 'info', title: t(texts.saved), message: '' }));
    }
    setBusy(undefined);
  };
  // The tick is held in this page's state, so it starts empty whenever the page is mounted anew.
  // Until it is set, `missing` carries the words that ask for it; afterwards it is false.
  return (
    <BelowLoader waits={isSending}>
      <Screen
        ground="blue"
        scroll={false}
        header={<Header stepBarEnabled={false} onLeftPress={isSending ? undefined : back} />}
        style={styles.page}
      >
        <AppText type="l24" role="heading" style={styles.title}>
          {evenLines(t(texts.title))}
        </AppText>
        <View style={styles.card}>
          <ScrollView
            ref={text}
            bounces={false}
            scrollEventThrottle={50}
            {...watch}
            contentContainerStyle={styles.text}
          >
            <Terms />
            <View style={styles.agreement}>
              <Checkbox checked={agrees} onChange={setAgrees}>
                {t(texts.agree)}
              </Checkbox>
            </View>
            <AwaitingButton
              content={t(taxTexts.confirm)}
              missing={!agrees && { words: t(texts.agreeFirst) }}
              onPress={send}
            />
          </ScrollView>
          {goesOn && (
            <TapArea label={t(texts.toEnd)} onPress={() => text.current?.scrollToEnd()} style={styles.toEnd}>
              <Icon name="down" size={size(24)} color={tone.blue} />
            </TapArea>
          )}
        </View>
      </Screen>
    </BelowLoader>
  );
}

/**
 * The card clips its content, so the scrolled text doesn't run over the rounded corners. `toEnd`
 * is placed absolutely within the card and so stays put while the text moves beneath it. The fixed
 * width of `number` lines up the words of all points, and `words` takes the rest of the row so
 * that long sentences wrap.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: size(24) },
  title: { color: tone.white },
  card: { flex: 1, marginTop: size(16), borderRadius: radius.card, backgroundColor: tone.white, overflow: 'hidden' },
  text: { gap: size(24), padding: size(16), paddingBottom: size(24) },
  section: { gap: size(8) },
  point: { flexDirection: 'row' },
  number: { width: size(24) },
  words: { flex: 1 },
  agreement: { paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.border },
  toEnd: {
    position: 'absolute',
    right: size(16),
    bottom: size(16),
    width: size(48),
    height: size(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.white,
    ...shadow.lift,
  },
});
