/*
 * Lets a member choose a kind of report and a period, and hands both to ReportPage as one order.
 * The address comes in with the route and is passed on untouched. The order is put together anew
 * on each drawing and stays empty until sentPeriod gives days; until then ReportPage keeps its
 * button disabled.
 */
import { useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { SwitchButton } from '@/ui/Segmented';
import { type Period, PeriodFields, sentPeriod } from './DayField';
import { type Given, ReportPage } from './ReportPage';
import { reportTexts } from './texts';

const texts = textTable({
  title: ['Investment Policy', 'การกำหนดสัดส่วนการลงทุน'],
  Investment_Tab1: ['Rebalance', 'เงินปัจจุบัน'],
  Investment_Tab2: ['Reallocation', 'เงินเข้าใหม่'],
});

/** Which plans the money has followed: what is there, or what comes in. */
export default function Investment_Policy({ route: { params } }: PageProps<Given>) {
  const t = useText();
  // The chosen key serves three ends: it picks the label, marks the switch and goes out unchanged
  // as textmenu, so renaming it would change the order.
  const [kind, setKind] = useState<'Investment_Tab1' | 'Investment_Tab2'>('Investment_Tab1');
  const [period, setPeriod] = useState<Period>({});
  const days = sentPeriod(period);
  return (
    <ReportPage
      title={texts.title}
      email={params?.email}
      report={days && { textmenu: kind, sendparam: { fund_No: '', ...days } }}
    >
      <AppText type="t14">{t(reportTexts.type)}</AppText>
      <SwitchButton
        label={t(reportTexts.type)}
        labels={{ Investment_Tab1: t(texts.Investment_Tab1), Investment_Tab2: t(texts.Investment_Tab2) }}
        detailsSelected={kind === 'Investment_Tab1'}
        onPress={(chosen) => setKind(chosen)}
      />
      <PeriodFields value={period} onChange={setPeriod} />
    </ReportPage>
  );
}
