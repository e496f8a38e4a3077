import { useEffect, useState } from 'react';
import notFound from '@/assets/pictures/notice-not-found';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import type { SimpleAdvisoryPlan } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getRiskLevel } from '@/store/selectors';
import { Card } from '@/ui/Card';
import { AllocationDetails, AllocationLegend, AllocationSkeleton, type AllocationTab } from '@/ui/fund/Allocation';
import { PlanPicker } from '@/ui/fund/PlanPicker';
import { useAllocation } from '@/ui/fund/useAllocation';
import { Header } from '@/ui/Header';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { StateNotice } from '@/ui/StateNotice';
import { size, tone } from '@/ui/theme';
import { PlanFunds } from './PlanFunds';
import { PlanReturnChart, planRing } from './PlanReturnChart';
import { PlanRisk } from './PlanRisk';
import { PlanVideo } from './PlanVideo';
import { inPlanColors, planEvent, planKeys, planScreen, planSection, recordPlanTap } from './samplePlans';

const texts = textTable({
  title: ['Simple Advisory', 'แผนการลงทุนตัวอย่าง'],
  plan: ['Investment plan', 'แผนการลงทุน'],
  none: ['There are no details of this plan yet.', 'ยังไม่มีรายละเอียดของแผนการลงทุนนี้'],
  others: ['You can choose another plan above.', 'ท่านสามารถเลือกดูแผนการลงทุนอื่นด้านบน'],
  again: ['Try again', 'ลองอีกครั้ง'],
});

/** What one of the sample plans is made of, what it may earn, and whether it suits the customer. */
export default function AssetAllocationPlan({
  route: { params: { id = 0, data: plans = [] } = {} },
}: PageProps<{ id: number; data: SimpleAdvisoryPlan[] }>) {
  const t = useText();
  const language = useLanguage();
  const inThai = language === 'thai';
  const [picked, setPicked] = useState(id);
  const [tab, setTab] = useState<AllocationTab>('plan');
  const { found, hasFailed, retry } = useAllocation('id', picked);
  const ownLevel = useAppSelector(getRiskLevel);
  const plan = plans.find((each) => String(each.id) === String(picked));
  const report = inThai ? plan?.pdf_name_th : plan?.pdf_name_en;
  useEffect(() => {
    const screen = planScreen(id);
    if (screen) recordScreen(planSection, screen);
  }, [id]);

  const leave = () => {
    planEvent(id, 'tap_button', { element: 'icon chevron left', type: 'icon' });
    back();
  };
  const pick = (next: number) => {
    const element_value = planKeys[next];
    const where = { location: 'above pie chart card', type: 'dropdown' };
    planEvent(next, 'tap_input', { element: 'switch portfolio', ...where, more: { element_value } });
    setPicked(next);
  };
  const turn = (next: AllocationTab) => {
    const element = next === 'plan' ? 'investment info' : 'fund list';
    planEvent(id, 'tap_tab', { element, type: 'tab', more: { tab_name: 'simple advisory info and fund list' } });
    setTab(next);
  };
  const openReport = () => {
    recordPlanTap(id, 'tap_button', { element: 'view report', type: 'icon' });
    go('AboutPdf', { documentName: plan?.pdf_url, name: report, frome: 'Simple_Advisory' });
  };

  const isMissing = found === null || hasFailed;
  return (
    <Screen
      header={<Header color={tone.ink} stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={leave} />}
      style={{ gap: size(16) }}
    >
      <Card style={{ gap: size(24) }}>
        <PlanPicker
          label={t(texts.plan)}
          plans={plans.map((each) => ({
            id: each.id,
            name: inThai ? each.port_name_th : each.port_name_en,
            level: each.risk_level,
          }))}
          ownLevel={ownLevel}
          value={picked}
          onChange={pick}
        />
        {found && (
          <>
            <PlanReturnChart chartData={found.chartData} expected={plan?.expected_return_3y} />
            <AllocationLegend legend={inPlanColors(found.chartData.legend)} />
          </>
        )}
        {!found && !isMissing && <AllocationSkeleton {...planRing} />}
        {plan && !isMissing && (
          <PlanRisk
            level={plan.risk_level}
            onAssess={() => planEvent(id, 'tap_button', { element: 'start risk assessment', always: true })}
          />
        )}
        {report && !isMissing && <PrimaryButton kind="outline" content={report} onPress={openReport} />}
      </Card>
      {hasFailed && <PageTrouble onRetry={retry} />}
      {found === null && (
        <StateNotice
          picture={<Picture of={notFound} on="white" width={size(120)} />}
          title={t(texts.none)}
          text={t(texts.others)}
          action={<PrimaryButton content={t(texts.again)} onPress={retry} />}
        />
      )}
      {plan && !isMissing && <PlanVideo plan={plan} />}
      {!isMissing && (
        <AllocationDetails kind="plan" chartData={found?.chartData} tab={tab} onTurn={turn}>
          {found && <PlanFunds id={id} data={found.data} />}
        </AllocationDetails>
      )}
    </Screen>
  );
}
