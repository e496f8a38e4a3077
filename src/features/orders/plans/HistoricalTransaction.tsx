import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, leave } from '@/navigation/go';
import type { SavingsPlan } from '@/services/types';
import { formatDate, knownMoney } from '@/shared/formats';
import { fieldTexts } from '@/shared/texts/fields';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isOffline } from '@/store/slices/global';
import { requestRSPList } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { CheckButton } from '@/ui/CheckButton';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { PageTrouble } from '@/ui/PageTrouble';
import { TapArea } from '@/ui/TapArea';
import { Colors, size } from '@/ui/theme';
import { useOutOfDate } from '@/ui/useOutOfDate';
import { DashedButton } from '../DashedButton';
import { CardHeader, StatusCard } from '../StatusCard';

/** The customer's savings plans. Each can be ended, and another one be set up. */
export default function HistoricalTransaction() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { rspList: plans, requestingRSPList } = useAppSelector((state) => state.rspReducer);
  const isLost = useAppSelector(isOffline);
  // Without a connection the plans that are known show, and nobody waits behind a loader.
  const isLoading = requestingRSPList && !isLost;
  const error = useAppSelector(requestRSPList.error);
  useOutOfDate(plans.length ? error : undefined);
  const load = useCallback(() => void dispatch(requestRSPList()), [dispatch]);
  useEffect(load, [load]);
  const close = () => leave({ dismiss: true });
  return (
    <>
      <BluePage
        isLarge
        title={t(texts.manageRsp)}
        leave={{ onPress: close }}
        footer={<CheckButton whiteButton label={t(fieldTexts.ok)} onCheckPressed={close} style={styles.done} />}
      >
        {plans.length > 0 && (
          <View style={styles.list}>
            <CardHeader columns={[t(texts.rspEffectiveDate), t(texts.rspFundCode), t(texts.rspStatus)]} />
            {plans.map((plan, index) => (
              <TransactionCard key={plan.TransNo} plan={plan} isOpen={index === 0} />
            ))}
          </View>
        )}
        {plans.length === 0 && (error !== undefined || isLost) && !isLoading && (
          <PageTrouble small onBlue onRetry={load} />
        )}
        <View style={styles.add}>
          <DashedButton content={t(texts.setupNew)} onPress={() => go('SelectFund')} />
        </View>
      </BluePage>
      <FullScreenLoader isLoading={isLoading} />
    </>
  );
}

function TransactionCard({ plan, isOpen }: { plan: SavingsPlan; isOpen: boolean }) {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const amount = knownMoney(plan.Amount, 0);
  const currency = t(texts.currency);
  const action = plan.StatusDesc === 'Cancel' ? '-' : <Cancel plan={plan} />;
  return (
    <StatusCard
      first={formatDate(plan.StartDate)}
      title={plan.Fund_Code}
      status={plan.StatusDesc}
      open={isOpen}
      facts={[
        [t(texts.rspType), isThai ? plan.TransType_TH : plan.TransType_EN],
        [t(texts.rspFrequency), isThai ? plan.Frequency_TH : plan.Frequency_EN],
        [t(texts.rspAmount2), isThai ? `${amount} ${currency}` : `${currency} ${amount}`],
        [t(texts.rspEntry), formatDate(plan.TransDate, 'DD-MM-YYYY HH:mm:ss')],
        [t(texts.rspAction), action],
      ]}
    />
  );
}

const Cancel = ({ plan }: { plan: SavingsPlan }) => (
  <TapArea hitSlop={size(16)} onPress={() => go('CancelRSP', { data: plan })} style={styles.cancel}>
    <AppText type="b12" style={styles.cancelWords}>
      {useText()(texts.rspCancel)}
    </AppText>
  </TapArea>
);

const styles = StyleSheet.create({
  list: { gap: size(8), marginTop: size(24) },
  add: { marginTop: size(24) },
  done: { alignSelf: 'flex-end' },
  cancel: { alignSelf: 'flex-start' },
  cancelWords: { color: Colors.red06, textDecorationLine: 'underline' },
});
