import { StyleSheet } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { bankApps } from '@/services/orders/payments';
import type { Fund, PendingOrder } from '@/services/types';
import { mapPayment } from '@/shared/texts/payment';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getPendingOrder, paymentIsBusy } from '@/store/selectors';
import type { Bank as BankKey } from '@/store/slices/dashboard';
import { changePayment } from '@/store/slices/payment';
import { AppText } from '@/ui/AppText';
import { BankMark } from '@/ui/bank/BankMark';
import { Card } from '@/ui/Card';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const ok = { english: 'Ok', thai: 'ตกลง' };

/** What each bank asks for. */
const banks = {
  vud: { mark: 'idp6', asks: ['payment_vud_easy_user', 'payment_vud_easy_pwd'] },
  kb: { mark: '004', asks: ['payment_KPlus_mobile'] },
} as const;

interface Params {
  bank: { key: BankKey };
  data: PendingOrder;
  fromTopUp: boolean;
  fund: Fund;
  amount: string | number;
}

/** The last look before an order is paid with a bank: what to have ready there. */
export default function Bank({ route: { params = {} } }: PageProps<Params>) {
  const { bank, data, fromTopUp, fund, amount = '' } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(paymentIsBusy);
  const order = useAppSelector(getPendingOrder(data?.OrderId ?? '')) ?? data;
  if (!bank || !order) return null;
  const { mark, asks } = banks[bank.key];
  const pay = () => {
    const topUp = fromTopUp && fund ? { fund, amount } : undefined;
    dispatch(changePayment({ order, channel: bank.key, topUp }));
  };
  return (
    <Screen
      ground="blue"
      style={styles.page}
      header={<Header stepBarEnabled={false} onLeftPress={isBusy ? undefined : back} />}
      footer={!isBusy && <PrimaryButton content={t(ok)} onPress={pay} />}
    >
      {isBusy ? (
        <ProcessingOverlay />
      ) : (
        <>
          <AppText type="b24" role="heading" style={styles.white}>
            {t(mapPayment.payment_youHaveSelected)}
          </AppText>
          <Card style={styles.bank}>
            <BankMark of={mark} size={size(96)} />
            <AppText type="b20">{t(bankApps[bank.key])}</AppText>
          </Card>
          <AppText type="b16" style={styles.white}>
            {t(mapPayment.payment_pleasePrepare)}
          </AppText>
          {asks.map((key, index) => (
            <AppText key={key} type="t16" style={styles.white}>
              {`${index + 1}. ${t(mapPayment[key])}`}
            </AppText>
          ))}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(8) },
  white: { color: tone.white },
  bank: { alignItems: 'center', gap: size(16), marginVertical: size(16), paddingVertical: size(32) },
});
