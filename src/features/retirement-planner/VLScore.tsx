/*
 * Settles which plan to judge, has it calculated, and shows the result as score, chart or money. A
 * plan handed over in the route's params goes first, else the last one on record; where the record
 * holds none to use, the page gives way to SNGetStart. The inner component asks for the
 * calculation a frame after it appears and reads the outcome from feedReducer, so an earlier
 * result can stand there meanwhile. If the request fails, the customer can try again or see an
 * example that is calculated from default values.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import warning from '@/assets/pictures/notice-warning';
import { go, goToTab, replacePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { firstCalculation, inputOf, isSamePlan } from '@/services/retirementPlan';
import type { RetirementCalculationInput, RetirementResult } from '@/services/types';
import { language } from '@/shared/language';
import { nextFrame } from '@/shared/nextFrame';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestFeed, requestRetirementPlan } from '@/store/slices/feed';
import { Card } from '@/ui/Card';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { Segmented } from '@/ui/Segmented';
import { StateNotice } from '@/ui/StateNotice';
import { radius, size, tone, widthPercentageToDP } from '@/ui/theme';
import { BasedOn } from './BasedOn';
import { plannerEvent } from './events';
import { PlanView, type Tab } from './PlanView';
import { WhatHelps } from './WhatHelps';

const texts = textTable({
  title: ['Will your money last?', 'เงินจะพอใช้หลังเกษียณหรือไม่'],
  views: ['Your plan', 'แผนของท่าน'],
  score: ['Score', 'คะแนน'],
  chart: ['Chart', 'กราฟ'],
  money: ['Money', 'จำนวนเงิน'],
  sorry: ['Sorry', 'ขออภัย'],
  earlier: ['Below is your earlier plan.', 'ข้อมูลด้านล่างเป็นแผนเดิมของท่าน'],
  again: ['Try again', 'ลองอีกครั้ง'],
  useDefault: ['Use default values', 'ใช้ค่าเริ่มต้น'],
  notYours: ['These are not your figures', 'ตัวเลขเหล่านี้ไม่ใช่ข้อมูลของท่าน'],
  example: [
    'This example is calculated with default values. It is not saved.',
    'ตัวอย่างนี้คำนวณจากค่าเริ่ม\u2060ต้น และไม่มีการบันทึกข้อมูล',
  ],
  anew: ['Start a new plan', 'เริ่มวางแผนใหม่'],
});

/**
 * Built once as the module loads, so each example is asked for with the same object. P_CalType is
 * set to 'Y', the mark that a saved record must also bear to be taken up on this page.
 */
const defaults: RetirementCalculationInput = { ...inputOf(firstCalculation('')), P_CalType: 'Y' };

type Params = PageProps<{ bodyPart3: RetirementCalculationInput; calNewScore: boolean; message: string }>;

/** How far the savings will reach: those of a plan that was just entered, or of the last one. */
export default function VLScore({ route: { params } }: Params) {
  const t = useText();
  const dispatch = useAppDispatch();
  // The key belongs to this one instance of the page, so the replacement below is aimed at it and
  // not at whichever page happens to be on top.
  const { key } = useRoute();
  const last = useAppSelector(({ feedReducer }) => feedReducer.lastMemberCAL);
  // Kept out here, above the calculation, so the chosen view outlasts a change between the
  // customer's own plan and the example.
  const [tab, setTab] = useState<Tab>('score');
  /** As it was when the page opened: the record is renewed behind it. */
  const saved = useRef<RetirementCalculationInput>(undefined);
  // Filled once and then left alone. Were inputOf called at each render, the input would be a new
  // object each time, and the effect in the component below, which depends on it, would ask for
  // the calculation again and again.
  if (last && last.CalType === 'Y') saved.current ??= inputOf(last);
  const input = params?.bodyPart3 ?? saved.current;
  // An empty string means that the record has not been read yet, while another value without a
  // usable plan means that there is none. The two must stay apart: the first asks for the feed,
  // the second leaves the page.
  const isUnknown = !input && last === '';
  const hasNone = !input && last !== '';
  useEffect(() => {
    // Whoever comes by a link may not have been to the home, which reads the last plan.
    if (isUnknown) dispatch(requestFeed(language()));
    // Also reached by a record whose CalType is not 'Y', since such a one never fills the saved
    // plan.
    if (hasNone) replacePage(key, 'SNGetStart');
  }, [isUnknown, hasNone, key, dispatch]);
  const parts = (['score', 'chart', 'money'] as const).map((value) => ({ value, label: t(texts[value]) }));
  const header = (
    <Header stepBarEnabled={false} color={tone.ink} headerTitle={t(texts.title)} onLeftPress={() => goToTab()} />
  );
  return (
    <Screen header={header} part={JSON.stringify(input)}>
      <Segmented even label={t(texts.views)} parts={parts} value={tab} onChange={setTab} />
      {input ? <Plan input={input} tab={tab} /> : <Waiting />}
    </Screen>
  );
}

/**
 * Stands in both while the record is being read and while a plan without any result to show is
 * being calculated.
 */
const Waiting = () => (
  <View style={styles.waiting}>
    <Ring size={size(48)} />
  </View>
);

/** Calculates a plan, and shows what is known of it meanwhile. */
function Plan({ input, tab }: { input: RetirementCalculationInput; tab: Tab }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const failure = useAppSelector(requestRetirementPlan.error);
  /** The plan whose calculation was asked for: what has failed before is no news of this one. */
  const [asked, setAsked] = useState<RetirementCalculationInput>();
  // Compared by identity. After a new input arrives, asked still holds the former one until the
  // next frame, so an old failure stays hidden for that time.
  const error = asked === input ? failure : undefined;
  const [wantsExample, setExample] = useState(false);
  /** Without an example the customer is back at their own plan. */
  const isExample = wantsExample && !error;
  const [withInflation, setInflation] = useState(true);
  // Runs for each new input object: it goes back to the customer's own plan with inflation, then
  // sends one request.
  useEffect(() => {
    let isWanted = true;
    setExample(false);
    setInflation(true);
    // What is known of the plan shows first.
    nextFrame().then(() => {
      // If the page was left or the input replaced before the frame came, nothing is sent. A
      // request that is already on its way is not called back by this.
      if (!isWanted) return;
      dispatch(requestRetirementPlan(input));
      setAsked(input);
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, input]);
  // Serves both buttons. An example leaves asked as it is, so if the example fails too, its error
  // still counts for this page and isExample falls back to false.
  const calculate = (example: boolean) => {
    setExample(example);
    dispatch(requestRetirementPlan(example ? defaults : input, example));
  };

  // Both results lie in the store, so the inflation switch only picks the other one and needs no
  // new request.
  const own = useAppSelector(({ feedReducer }) => feedReducer[withInflation ? 'SNPresentValue' : 'SNFutureValue']);
  const defaultResults = useAppSelector(({ feedReducer }) => feedReducer.defaultResults);
  // The stored result may belong to an earlier plan, so it counts as known only if its own input
  // is the same plan as this one.
  const isKnown = own !== '' && isSamePlan(own.input, input);
  // An example takes entry 0 with inflation and entry 1 without. Otherwise the stored result shows
  // if it fits this input, or after a failure even if it does not, in which case the notice says
  // that the plan is an earlier one. While a new plan is still being calculated neither holds, and
  // the ring shows.
  const shown: RetirementResult | '' | undefined = isExample
    ? defaultResults?.[withInflation ? 0 : 1]
    : (isKnown || error) && own;
  // The key of PlanView changes between own plan and example, so React mounts it anew and none of
  // its local state passes from one set of figures to the other.
  return (
    <>
      {error && (
        <Card style={styles.notice}>
          <StateNotice
            picture={<Picture of={warning} on="white" width={size(96)} />}
            title={t(texts.sorry)}
            text={shown && !isKnown ? `${error}\n${t(texts.earlier)}` : error}
            action={
              <View style={styles.actions}>
                <PrimaryButton content={t(texts.again)} onPress={() => calculate(false)} />
                <PrimaryButton kind="outline" content={t(texts.useDefault)} onPress={() => calculate(true)} />
              </View>
            }
          />
        </Card>
      )}
      {isExample && shown && (
        <Card style={styles.notice}>
          <StateNotice
            title={t(texts.notYours)}
            text={t(texts.example)}
            action={<PrimaryButton content={t(texts.again)} onPress={() => calculate(false)} />}
          />
        </Card>
      )}
      {shown ? (
        <>
          <PlanView
            key={String(isExample)}
            result={shown}
            tab={tab}
            withInflation={withInflation}
            onInflation={setInflation}
          />
          {asked && (
            <>
              <WhatHelps />
              {/* Below an earlier plan, what was entered since is still there to be put right. */}
              {!isExample && <BasedOn input={input} isOpen={!isKnown} />}
              <PrimaryButton
                kind="outline"
                content={t(texts.anew)}
                onPress={() => {
                  plannerEvent('Plan new retirement wellness', 'primary btn');
                  go('SNVLpersonal_info', { message: 'next' });
                }}
                style={styles.anew}
              />
            </>
          )}
        </>
      ) : (
        // Whoever has no earlier plan can still change what was entered.
        (error && <BasedOn input={input} isOpen />) || <Waiting />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { marginTop: size(16), padding: 0, borderRadius: radius.sheet },
  actions: { gap: size(16) },
  anew: { alignSelf: 'center', width: widthPercentageToDP(63), marginTop: size(32) },
});
