/*
 * Orders the report on switching for one chosen day. The day is held as a Date and becomes digits
 * only in the order, so 5 March 2024 goes out as 20240305. Without a day there is no order, and
 * ReportPage keeps its button disabled. If the fund has no data for that day, the notice is headed
 * by the words given in `nothing`.
 */
import { useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { DayField } from './DayField';
import { sentDay } from './dates';
import { type Given, ReportPage } from './ReportPage';
import { reportTexts } from './texts';

const texts = textTable({
  title: ['Statement of Provident Fund\nSwitching / Rebalancing', 'รายงานการปรับแผนการลงทุนใน\nกองทุนสำรองเลี้ยงชีพ'],
  day: ['(DD/MM/YYYY)', '(วว/ดด/ปปปป)'],
});

/** How another plan has come into effect on a day. */
export default function Statement_of_Provident_Fund_Switching_Rebalancing({ route: { params } }: PageProps<Given>) {
  const t = useText();
  const [day, setDay] = useState<Date>();
  return (
    <ReportPage
      title={texts.title}
      email={params?.email}
      report={day && { textmenu: 'Statement_of_pvd_swithing', sendparam: { fund_No: '', effectiveDate: sentDay(day) } }}
      nothing={reportTexts.unableToProcess}
    >
      <DayField label={t(reportTexts.tradeDate)} placeholder={t(texts.day)} value={day} onChange={setDay} />
    </ReportPage>
  );
}
