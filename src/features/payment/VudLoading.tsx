import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import waiting from '@/assets/pictures/notice-waiting';
import type { PageProps } from '@/navigation/pages';
import { bankApps, openOrder } from '@/services/orders/payments';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import type { Bank } from '@/store/slices/dashboard';
import { checkPaymentStatusKBank, checkPaymentStatusVud, checkVUDDsoPaymentStatus } from '@/store/slices/payment';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Waiting for ', 'กำลังรอผลการชำระเงิน\nจาก '],
  text: [
    'Please complete the payment in the bank’s app. As soon as the bank confirms it, your receipt opens here.',
    'กรุณาชำระเงินในแอปของธนาคารให้เสร็จสิ้น เมื่อธนาคารยืนยันแล้ว หลักฐานการชำระเงินจะแสดงที่นี่',
  ],
});

/**
 * Waits while the customer pays in the bank's app, which has taken over with `inApp`. With `returned` a link of that bank has
 * led here after a sign-in.
 */
export default function VudLoading({ route: { params } }: PageProps<{ returned: Bank; inApp: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { returned, inApp = false } = params ?? {};
  useFocusEffect(
    useCallback(() => {
      if (returned !== 'kb') dispatch(checkVUDDsoPaymentStatus(inApp));
      if (returned) dispatch(returned === 'kb' ? checkPaymentStatusKBank() : checkPaymentStatusVud());
    }, [dispatch, returned, inApp]),
  );
  return (
    <NoticePage
      picture={waiting}
      title={t(texts.title) + t(bankApps[returned ?? 'vud'])}
      text={t(texts.text)}
      header={<Header stepBarEnabled={false} onLeftPress={openOrder} />}
    >
      <View style={styles.ring}>
        <Ring size={size(40)} color={tone.white} />
      </View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ ring: { marginTop: size(32) } });
