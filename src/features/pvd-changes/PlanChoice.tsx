import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund, askFundIfAny } from '@/services/pvd/askFund';
import type { MoneySelection, RiskTolerance } from '@/services/pvd/pvdChanges';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { DropDownField } from '@/ui/DropDownField';
import type { Refusal } from '@/ui/pvd/refusals';
import { tellLost, useFundWork } from '@/ui/pvd/useFundWork';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from './ChangeStep';
import { OwnPlan } from './OwnPlan';
import { PlanCard } from './PlanCard';
import { chosenPlan, isOwn, type Plan, percentOf } from './plans';
import { fields, sumOf, whole } from './shares';
import { changeTexts, closeInCapitals, nameOf, planTitle } from './texts';
import type { NumberField } from './typedNumber';
import { useOpening } from './useOpening';
import { usePlanRows } from './usePlanRows';

const texts = textTable({
  field: ['Select Investment Plan', 'เลือกแผนการลงทุน'],
  list: ['Select Plan', 'เลือกแผนการลงทุน'],
  details: ['Investment Plan Details', 'รายละเอียดแผนการลงทุน'],
  risk: ['Your Risk Tolerance Level', 'ระดับความเสี่ยงที่ท่านยอมรับได้'],
  suits: ['The suitable Target Date Fund is', 'โดย Target Date Fund ที่เหมาะสม คือ'],
});

/** Where the plans come from: for a switch within a fund, for money that arrives in it, and for new contributions. */
const menus = {
  switching: { path: pvdChangePaths.rebalance.inquiryMenu, list: 'menuRebalance' },
  transfer: { path: pvdChangePaths.switchingFund.inquiryMenuSwitchinFund, list: 'menuSwitchinFund' },
  contributions: { path: pvdChangePaths.contributionAllocation.inquiryMenu, list: 'menuContributionAllocation' },
} as const;

interface Props {
  steps: readonly [now: number, all: number];
  lead: TextEntry;
  /** The fund that it names. */
  about?: string;
  /** Stands above the field; it can name the plan that was chosen. */
  line: (chosen?: Plan) => TextEntry;
  menu: keyof typeof menus;
  fund_No?: number;
  moneySelection?: MoneySelection;
  /** How the service tells the pages apart that ask for the risk. */
  messageCode?: '1' | '2';
  /** Of one's own shares. */
  field?: NumberField;
  /** Names the sub-funds of one's own plan by their codes first. */
  showsCodes?: boolean;
  /** Has the fund check the plan, and gives the page that comes next. */
  onNext: (plan: Plan) => Promise<Next | Refusal>;
}

/** Chooses the plan for a fund: one of the menu, or the member's own. */
export function PlanChoice(props: Props) {
  const {
    steps,
    lead,
    about,
    line,
    menu,
    fund_No,
    moneySelection,
    messageCode = '2',
    field = fields.own,
    showsCodes,
    onNext,
  } = props;
  const t = useText();
  const { shares } = usePlanRows();
  const isSwitching = menu === 'switching';
  const { path, list } = menus[menu];
  const askRisk = () => askFundIfAny<RiskTolerance>(pvdChangePaths.riskTolerance, { messageCode });
  const opening = useOpening(`${menu} ${fund_No}`, async () => {
    const found = await askFund<Record<string, Plan[] | undefined>>(
      path,
      { fund_No, moneySelection },
      (data) => data[list]?.length,
    );
    return { plans: found[list] ?? [], risk: await askRisk() };
  });
  const plans = opening.answer?.plans ?? [];

  // Two plans may share a name or a code: each is known by its place.
  const [place, setPlace] = useState<number>();
  const plan = place === undefined ? undefined : plans[place];
  const own = useOwnShares(plans.find(isOwn));
  const [newRisk, setNewRisk] = useState<Partial<RiskTolerance>>();
  const risk = newRisk ?? opening.answer?.risk;
  const level = t({ english: risk?.riskDesc_EN ?? '', thai: risk?.riskDesc_TH ?? '' });
  const choose = (code = '') => {
    setPlace(Number(code));
    if (!isSwitching) return;
    const isHere = noteHere();
    askRisk().then(setNewRisk, () => isHere() && tellLost());
  };

  const closeWords = isSwitching ? undefined : closeInCapitals;
  // Checks of a plan tell every refusal in the words of the fund.
  const work = useFundWork(
    (chosen: Plan) => onNext(chosenPlan(chosen, own.typed)),
    () => ({ close: closeWords }),
  );
  const title = plan && t(planTitle(plan.planName_TH, plan.planName_EN));
  const suitable = (plan && risk?.riskInvestmentDetails) || [];
  return (
    <ChangeStep
      steps={steps}
      title={changeTexts.selectPlan}
      lead={lead}
      about={about}
      opening={opening}
      closeWords={closeWords}
      work={work}
      next={{
        content: changeTexts.next,
        disabled: !plan || (isOwn(plan) && own.total !== whole),
        onPress: () => plan && work.start(plan),
      }}
    >
      <AppText type="t14" style={[styles.white, styles.line]}>
        {t(line(plan))}
      </AppText>
      <DropDownField
        alone="large"
        onBlue
        required
        label={t(texts.field)}
        heading={t(texts.list)}
        items={plans.map((each, index) => ({
          code: String(index),
          value: t({ english: each.planName_EN, thai: each.planName_TH }),
        }))}
        value={plan && { code: String(place) }}
        says={title}
        onChange={({ code }) => choose(code)}
      />
      {plan && (isSwitching || !isOwn(plan)) && (
        <AppText type="b16" role="heading" style={[styles.white, styles.heading]}>
          {t(texts.details)}
        </AppText>
      )}
      {plan && (
        <View style={!isSwitching && isOwn(plan) && styles.card}>
          {isOwn(plan) ? (
            <OwnPlan
              title={title ?? ''}
              names={plan.subFundDetails.map((each) => (showsCodes ? `${each.subFund_Code}\n` : '') + t(nameOf(each)))}
              field={field}
              saysAtZero={!isSwitching}
              {...own}
            />
          ) : (
            <PlanCard
              title={title ?? ''}
              captions={[t(changeTexts.policy), t(changeTexts.newShare)]}
              rows={shares(plan.subFundDetails)}
            />
          )}
        </View>
      )}
      {level !== '' && (
        <>
          <AppText type="b16" role="heading" style={[styles.white, styles.heading]}>
            {t(texts.risk)}
          </AppText>
          <AppText type="t14" style={styles.white}>
            {level}
          </AppText>
        </>
      )}
      {suitable.length > 0 && (
        <AppText type="t14" style={[styles.white, styles.suits]}>
          {t(texts.suits)}
        </AppText>
      )}
      {suitable.map(({ planDesc_EN, planDesc_TH }) => (
        <AppText key={planDesc_EN} type="b14" style={styles.white}>
          {t({ english: planDesc_EN, thai: planDesc_TH })}
        </AppText>
      ))}
    </ChangeStep>
  );
}

/** What is typed for each sub-fund of one's own plan. The shares that the fund proposes don't count before one is changed. */
function useOwnShares(plan?: Plan) {
  const [typed, setTyped] = useState<readonly string[]>([]);
  const [isChanged, setChanged] = useState(false);
  const isFilled = useRef(false);
  useEffect(() => {
    if (!plan || isFilled.current) return;
    isFilled.current = true;
    setTyped(plan.subFundDetails.map((line) => percentOf(line).toFixed(2)));
  }, [plan]);
  const put = useCallback(
    (place: number, text: string) => setTyped((all) => all.map((each, index) => (index === place ? text : each))),
    [],
  );
  const onChange = useCallback(
    (index: number, text: string) => {
      setChanged(true);
      put(index, text);
    },
    [put],
  );
  return { typed, total: isChanged ? sumOf(typed) : 0, onChange, onLeave: put };
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  line: { marginBottom: size(8) },
  heading: { marginTop: size(24), marginBottom: size(8) },
  card: { marginTop: size(24) },
  suits: { marginTop: size(8) },
});
