import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go, push } from '@/navigation/go';
import { reasonOf } from '@/services/http';
import { fundNumber } from '@/services/orders/fundNumber';
import type { AtsAccount } from '@/services/types';
import { formatDate, formatMoney } from '@/shared/formats';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { clearResponse, type NewPlan, requestApprovedRSPList, requestCreateRSP } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { BankMark } from '@/ui/bank/BankMark';
import { banks } from '@/ui/bank/banks';
import { PayCard } from '@/ui/bank/PayButton';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Header } from '@/ui/Header';
import { PageTrouble } from '@/ui/PageTrouble';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { forFund } from '../forFund';
import { tellOutcome } from '../tellOutcome';
import { type Draft, nameOf } from './draft';

/** Longer account numbers are cut here. */
const shown = 10;
const shortened = (number: string) => (number.length > shown ? `${number.slice(0, shown)}...` : number);
const hasMark = (code: string) => banks.some(([, , ...keys]) => keys.includes(code));

/** The account that a plan is debited from. A tap on it sets the plan up: the code has confirmed it. */
export default forFund<Draft>(['fund'], function BankSelect(draft) {
  const { fund, amount = '0', denomination = 'THB', frequency = 'MTH', orderDate, effectiveDate = '' } = draft;
  const { popToFund = false } = draft;
  const t = useText();
  const dispatch = useAppDispatch();
  const isThai = useLanguage() === 'thai';
  const {
    rspApprovedList: accounts,
    rspValidatedRiskLevelResponse: risk,
    requestingApprovedRSPList,
    requestingCreateRSP,
  } = useAppSelector((state) => state.rspReducer);
  const hasFailed = useAppSelector(requestApprovedRSPList.error) !== undefined;
  const load = useCallback(() => void dispatch(requestApprovedRSPList()), [dispatch]);
  useEffect(load, [load]);

  const refusal = !accounts.data && accounts.message ? reasonOf(accounts) : undefined;
  const isFocused = useIsFocused();
  useEffect(() => {
    // Whoever has opened another page meanwhile hears of it once they are back.
    if (refusal === undefined || !isFocused) return;
    dispatch(clearResponse());
    push('ErrorMessageBack', { backScreen: 'SetFrequency', messages: [refusal] });
  }, [refusal, isFocused, dispatch]);

  const choose = ({ BankAccountNo, BankCode }: AtsAccount) => {
    const chosen: NewPlan = {
      FundNo: fundNumber(fund) ?? '',
      TransCode: 'SUB',
      TimeFreqCode: frequency,
      EveryDate: String(Number(effectiveDate.slice(8))),
      Amount: amount,
      Unit: 0,
      BankAccountNo,
      BankCode,
      StartDate: effectiveDate,
      AcceptRiskLevel: risk?.AcceptRiskLevel_Status,
      AcceptRiskFX: risk?.AcceptRiskFX_Status,
    };
    dispatch(requestCreateRSP(chosen));
    tellOutcome({
      backScreen: 'SetFrequency',
      isSending: ({ rspReducer }) => rspReducer.requestingCreateRSP,
      judge({ rspReducer: { createRSPResponse: answer } }) {
        // The answer to a plan of an earlier visit says nothing about this one.
        if (!answer || answer.plan !== chosen) return undefined;
        if (!answer.description) return [reasonOf(answer)];
        return () => go('Completion', { ReferenceID: answer.value, popToFund });
      },
    });
  };
  const figure = formatMoney(amount);
  const facts = [
    [t(texts.rspAmount), isThai ? `${figure} ${denomination}` : `${denomination} ${figure}`],
    [t(texts.createOrderDate), formatDate(orderDate)],
    [t(texts.createEffectiveDate), formatDate(effectiveDate)],
  ] as const;
  return (
    <>
      <Screen
        ground="blue"
        header={<Header stepBarLength={3} active={2} onLeftPress={requestingCreateRSP ? undefined : back} />}
      >
        <AppText type="l24" role="heading" style={styles.white}>
          {nameOf(draft)}
        </AppText>
        <View style={styles.facts}>
          {facts.map(([label, value]) => (
            <View key={label} style={styles.fact}>
              <AppText type="t14" style={styles.white}>
                {label}
              </AppText>
              <AppText type="b14" style={styles.white}>
                {value}
              </AppText>
            </View>
          ))}
        </View>
        <AppText type="b16" role="heading" style={[styles.white, styles.title]}>
          {t(texts.selectABank)}
        </AppText>
        <View style={styles.accounts}>
          {accounts.data?.map((account) => (
            <TapArea
              key={`${account.BankCode} ${account.BankAccountNo}`}
              onPress={() => choose(account)}
              style={(pressed) => pressed && styles.pressed}
            >
              <PayCard
                mark={hasMark(account.BankCode) && <BankMark of={account.BankCode} size={size(40)} />}
                title={account.BankShortName}
                note={shortened(account.BankAccountNo)}
              />
            </TapArea>
          ))}
        </View>
        {hasFailed && !accounts.data && <PageTrouble small onBlue onRetry={load} />}
      </Screen>
      <FullScreenLoader isLoading={requestingApprovedRSPList || requestingCreateRSP} />
    </>
  );
});

const styles = StyleSheet.create({
  white: { color: tone.white },
  facts: {
    gap: size(8),
    marginTop: size(24),
    paddingBottom: size(24),
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255,255,255,0.4)',
  },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
  title: { marginTop: size(24), marginBottom: size(16) },
  accounts: { gap: size(8) },
  pressed: { opacity: 0.8 },
});
