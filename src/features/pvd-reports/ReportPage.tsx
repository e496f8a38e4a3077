import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Report, ReportEmailRecord } from '@/services/pvd/pvdReports';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BelowLoader } from '@/ui/BelowLoader';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { GreyPage } from '@/ui/GreyPage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { reportTexts } from './texts';
import { useReport } from './useReport';

const texts = textTable({
  note: ['Provident Fund Report will be sent to your registered email ', 'รายงานจะถูกส่งไปยังอีเมลที่ท่านได้ลงทะเบียนไว้'],
  send: ['Send request', 'ส่งคำขอ'],
  confirm: ['Confirm email', 'ยืนยันอีเมล'],
});

/** What the menu gives to the page of each report. */
export interface Given {
  /** Missing where the menu could not learn it. */
  email: ReportEmailRecord;
}

interface Props {
  title: TextEntry;
  email?: ReportEmailRecord;
  /** What is ordered, once all is there that it takes. */
  report?: Report;
  /** Heads the news that there is nothing to report. */
  nothing?: TextEntry;
  /** The fields. They keep what was chosen, whatever becomes of the order. */
  children: ReactNode;
}

/** The form of a report. It is ordered once its address was confirmed. */
export function ReportPage({ title, email, report, nothing, children }: Props) {
  const t = useText();
  const [isAsking, setAsking] = useState(false);
  const { order, waits, notice } = useReport(nothing);
  const close = () => setAsking(false);
  const confirm = () => {
    close();
    if (report) order(report, ['Successful_Sent_Email', { ...report, email }]);
  };
  const address = email?.eMail_Encode;
  const sentence = email && t({ english: email.eMail_Send_DescEn, thai: email.eMail_Send_DescTh });
  return (
    <>
      <BelowLoader waits={waits}>
        <GreyPage title={t(title)} style={styles.page}>
          {children}
          <View style={styles.foot}>
            <AppText type="t14" style={styles.note}>
              {evenLines(t(texts.note))}
            </AppText>
            <PrimaryButton
              content={t(texts.send)}
              disabled={!report}
              onPress={() => setAsking(true)}
              style={styles.send}
            />
          </View>
        </GreyPage>
      </BelowLoader>
      <Dialog
        visible={isAsking}
        onClose={close}
        title={t(texts.confirm)}
        text={address ? sentence : t(texts.note)}
        actions={
          <>
            <PrimaryButton content={t(reportTexts.ok)} onPress={confirm} />
            <PrimaryButton kind="outline" content={t(reportTexts.cancel)} onPress={close} />
          </>
        }
      >
        {!!address && (
          <AppText type="b16" style={styles.address}>
            {address}
          </AppText>
        )}
      </Dialog>
      {notice}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(8) },
  foot: { alignItems: 'center', marginTop: 'auto', paddingTop: size(24) },
  note: { color: tone.grey, textAlign: 'center' },
  send: { width: widthPercentageToDP(60), marginTop: size(24) },
  address: { textAlign: 'center' },
});
