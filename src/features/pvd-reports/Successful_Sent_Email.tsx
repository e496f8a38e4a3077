/*
 * Tells to which address the report went, and can order the same one again from the params that
 * the form handed over. It keeps no order of its own: kind and fields come from the route, while
 * useReport runs the request and supplies the notice for an empty result. The OK button and the
 * way back are both given toReports, which leads to the menu and not to the filled form.
 */
import type { ReactNode } from 'react';
import type { PageProps } from '@/navigation/pages';
import { useWayBack } from '@/navigation/wayBack';
import { pvdReportKinds } from '@/services/paths/pvdPaths';
import type { Report } from '@/services/pvd/pvdReports';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { BelowLoader } from '@/ui/BelowLoader';
import { MailNotice } from '@/ui/MailNotice';
import type { Given } from './ReportPage';
import { reportTexts } from './texts';
import { toReports, useReport } from './useReport';

const texts = textTable({
  title: ['Your provident fund report\nhas been sent to', 'เราได้ส่งอีเมลรายงานแล้วที่'],
  text: ['Please check your email to\nview the detailed report', 'กรุณาคลิกลิงก์ที่ได้รับในอีเมลนี้\nเพื่อตรวจสอบรายงานของท่าน'],
  again: ['Resend Email', 'ส่งอีเมลอีกครั้ง'],
});

/** A report is on its way. The same one can be ordered again. */
export default function Successful_Sent_Email({ route: { params } }: PageProps<Report & Given>): ReactNode {
  const t = useText();
  useWayBack(toReports);
  const { order, waits, notice } = useReport();
  const { textmenu = '', sendparam, email } = params ?? {};
  const resend = () => {
    // The params may be missing, so the kind is checked before the cast. The email is left out, as
    // it is only shown, and no next page is given, so a success names none to go to.
    if (textmenu in pvdReportKinds) order({ textmenu, sendparam } as Report);
  };
  return (
    <>
      <BelowLoader waits={waits}>
        <MailNotice
          title={t(texts.title)}
          address={email?.eMail_Encode ?? ''}
          text={t(texts.text)}
          before={{ content: t(texts.again), onPress: resend }}
          action={{ content: t(reportTexts.ok), onPress: toReports }}
        />
      </BelowLoader>
      {notice}
    </>
  );
}
