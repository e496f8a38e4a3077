/*
 * Asks how often a savings plan buys and on which day of the month, then hands both on to the page
 * that takes the code. useSchedule asks the service for the earliest date again whenever the
 * frequency changes, and the list of days, the day shown and the month are all worked out from
 * that one date. The risk check is asked for once, and its answer lands in the same rspReducer.
 * Nobody gets further until both answers are there, and the next page is pushed from the callback
 * given to useRiskWarnings.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/th';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, push } from '@/navigation/go';
import { reasonOf } from '@/services/http';
import { fundNumber } from '@/services/orders/fundNumber';
import type { PlanRiskCheck } from '@/services/types';
import { calendarDay } from '@/shared/dates';
import { formatMoney } from '@/shared/formats';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { requestRSPEffectiveDate, requestRSPValidateRiskLevel } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { DropDownField } from '@/ui/DropDownField';
import { riskWarnings, useRiskWarnings } from '@/ui/order/useRiskWarnings';
import { size, tone } from '@/ui/theme';
import { Confirmation } from '../Confirmation';
import { forFund } from '../forFund';
import { type Draft, nameOf } from './draft';
import { type Frequency, RspRadioList } from './RspRadioList';

/** The warnings in one language, as those of other orders come. */
const inLanguage = (risk: PlanRiskCheck, isThai: boolean) => ({
  acceptRiskLevelStatus: risk.AcceptRiskLevel_Status,
  acceptRiskLevelDesc: isThai ? risk.AcceptRiskLevel_DescTH : risk.AcceptRiskLevel_DescEN,
  acceptRiskFxStatus: risk.AcceptRiskFX_Status,
  acceptRiskFxDesc: isThai ? risk.AcceptRiskFX_DescTH : risk.AcceptRiskFX_DescEN,
});

/**
 * A day is sent and joined into dates as text, so 5 has to become "05"; 31 stays as it is.
 */
const twoDigits = (day: number) => String(day).padStart(2, '0');

/** The service tells when a plan of this frequency can begin. Each question drops the answer to the one before. */
function useSchedule(draft: Draft) {
  const dispatch = useAppDispatch();
  // A draft that comes back with a frequency keeps it; without one the page starts at 'MTH'.
  const [frequency, setFrequency] = useState<Frequency>(draft.frequency ?? 'MTH');
  // Taken once, on the first render. A new time on each render would make a new ask and a new
  // askForDate, and the effect below would send requests without end.
  const [orderDate] = useState(() => new Date().toISOString());
  const FundNo = fundNumber(draft.fund) ?? '';
  // Both requests take the same body, so the caller only names which one to send. The day is read
  // in the time zone of the phone: "2027-01-05T20:00:00Z" is sent as "06" in Bangkok. The void
  // matters too, as ask and askForDate serve as effects, and React would take a returned promise
  // for a cleanup.
  const ask = useCallback(
    (what: typeof requestRSPEffectiveDate | typeof requestRSPValidateRiskLevel, TimeFreqCode: Frequency = frequency) =>
      void dispatch(
        what({ FundNo, TimeFreqCode, EveryDate: twoDigits(new Date(orderDate).getDate()), TransCode: 'SUB' }),
      ),
    [dispatch, FundNo, frequency, orderDate],
  );
  const askForDate = useCallback(() => ask(requestRSPEffectiveDate), [ask]);
  // A new frequency or fund makes a new askForDate, and that alone sends the question again. The
  // radio list therefore only has to set the frequency.
  useEffect(askForDate, [askForDate]);

  const { rspEffectiveDateResponse: answer, requestingRSPEffectiveDate: isLoading } = useAppSelector(
    (state) => state.rspReducer,
  );
  // Without a text in the answer, first is ''. The page takes that for "no date yet", so it has to
  // stay empty rather than become some default day.
  const value = answer ? answer.value : undefined;
  const first = typeof value === 'string' ? calendarDay(value) : '';
  const error = useAppSelector(requestRSPEffectiveDate.error);
  // An error of the request goes first; otherwise the reason is made from the message of the
  // answer, which covers an answer that came without a date.
  const why = error ?? reasonOf({ message: (answer || undefined)?.message });
  return { frequency, setFrequency, orderDate, ask, askForDate, first, isLoading, why };
}

/** How often a plan buys, from which day on, and what there is to accept. A code confirms it. */
export default forFund<Draft>(['fund'], function SetFrequency(draft) {
  const { fund, amount = '0', denomination = 'THB', popToFund = false } = draft;
  const t = useText();
  const dispatch = useAppDispatch();
  const isThai = useLanguage() === 'thai';
  const { frequency, setFrequency, orderDate, ask, askForDate, first, isLoading, why } = useSchedule(draft);
  const { rspValidatedRiskLevelResponse: risk, requestingRSPValidateRiskLevel: isChecking } = useAppSelector(
    (state) => state.rspReducer,
  );
  // The risk is that of the fund, whatever the frequency.
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, as the page opens
  useEffect(() => ask(requestRSPValidateRiskLevel), []);

  // 0 stands for no choice: days[-1] is undefined, so the day of the date is used instead.
  const [chosen, choose] = useState(draft.day ?? 0);
  // As many days as the month of the first date has: "2027-02-05" gives "1" to "28". A chosen 31
  // is not in that list, so the day falls back to 5.
  const days = first ? Array.from({ length: dayjs(first).daysInMonth() }, (_, index) => String(index + 1)) : [];
  // Until another one is chosen it is the day of the date.
  const day = days[chosen - 1] ? chosen : Number(first.slice(8));
  // Year and month stay those of the service and only the day is replaced: "2027-01-05" with 9
  // chosen becomes "2027-01-09". Without a date this is just "00", which is why next must not go
  // on while first is empty.
  const start = `${first.slice(0, 8)}${twoDigits(day)}`;

  const { warn, riskModal } = useRiskWarnings(() =>
    push('OTP_Transaction', {
      message: 'Confirm-RSP',
      nextScreen: 'BankSelect',
      backScreen: 'SetFrequency',
      title: t(texts.rspCreatePassword),
      fund,
      amount,
      denomination,
      frequency,
      orderDate,
      effectiveDate: start,
      popToFund,
    }),
  );
  // The date is looked at before the risk. Where one is missing, its reason is shown and the
  // question is sent again, and the button has to be pressed once more after the answer; nothing
  // goes on by itself.
  const next = () => {
    const tell = (message: string) => dispatch(showAlert(message));
    if (!first) {
      tell(why);
      askForDate();
    } else if (!risk) {
      tell(reasonOf());
      ask(requestRSPValidateRiskLevel);
    } else warn(riskWarnings(inLanguage(risk, isThai)));
  };
  const currency = (
    <AppText type="t16" style={styles.white}>
      {denomination}
    </AppText>
  );
  // Going back hands over chosen and not day, so that 0 still says nobody has picked one. The
  // drop-down offers a retry only when there is no date and none is on its way.
  return (
    <Confirmation
      steps={[1, 3]}
      busy={isChecking}
      isEarly={isLoading}
      onBack={() => go('Contribute', { amount, frequency, day: chosen })}
      onNext={next}
    >
      <AppText type="b14" style={styles.white}>
        {nameOf(draft)}
      </AppText>
      <AppText type="l30" style={styles.white}>
        {!isThai && currency}
        {!isThai && ' '}
        {formatMoney(amount)}
        {isThai && ' '}
        {isThai && currency}
      </AppText>
      <AppText type="b16" role="heading" style={[styles.white, styles.question]}>
        {t(texts.setRSPfrequency)}
      </AppText>
      <RspRadioList
        value={frequency}
        onChange={(other) => {
          setFrequency(other);
          // Another frequency brings another date, so a day picked for the old one is dropped. A
          // tap on the frequency already set keeps the day.
          if (other !== frequency) choose(0);
        }}
      />
      <AppText type="b16" role="heading" style={[styles.white, styles.question]}>
        {t(texts.selectCommencementDay)}
      </AppText>
      <View style={styles.start}>
        <View style={styles.day}>
          <DropDownField
            alone="large"
            onBlue
            label={t(texts.selectCommencementDay)}
            items={days.map((each) => ({ code: each, value: each }))}
            busy={isLoading}
            retry={!first && !isLoading ? askForDate : undefined}
            value={day ? { code: String(day), value: String(day) } : undefined}
            onChange={({ code }) => choose(Number(code))}
          />
        </View>
        <View style={styles.month}>
          <AppText type="t14" style={styles.white}>
            {t(texts.startingMonth)}
          </AppText>
          <AppText type="b16" style={styles.white}>
            {dayjs(first || undefined)
              .locale(isThai ? 'th' : 'en')
              .format('MMM YYYY')}
          </AppText>
        </View>
      </View>
      <AppText type="t14" style={styles.white}>
        {t(texts.note)}
      </AppText>
      {riskModal}
    </Confirmation>
  );
});

const styles = StyleSheet.create({
  white: { color: tone.white },
  question: { marginTop: size(32), marginBottom: size(16) },
  start: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginBottom: size(16) },
  day: { width: '50%' },
  month: { flex: 1 },
});
