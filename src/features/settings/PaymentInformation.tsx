/*
 * Draws the settings page that leads to the payment options and to the savings plans. Approval in
 * the store decides whether the two plan rows respond and whether they carry a note. The first of
 * them opens the page ATS, while the second starts managePlans through useWork, which supplies
 * both the start function and the waiting flag behind the ring. Done goes back and saves nothing.
 */
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import { managePlans } from '@/services/orders/startPlan';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { isUserApproved } from '@/store/selectors';
import { useUnknown } from '@/ui/account/useUnknown';
import { CheckButton } from '@/ui/CheckButton';
import { MenuPage } from '@/ui/MenuPage';
import { Ring } from '@/ui/Ring';
import { Row } from '@/ui/Row';
import { tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { mapPaymentInfo } from './paymentTexts';
import { RowGroup, WaitingRows } from './RowGroup';

const texts = textTable({
  done: ['Done', 'เสร็จสิ้น'],
  needsAccount: ['Available once your mutual fund account is open', 'ใช้ได้เมื่อเปิดบัญชีกองทุนรวมแล้ว'],
});

/** How purchases are paid, and the savings plans of who has an account. */
export default function PaymentInformation() {
  const t = useText();
  const isApproved = useAppSelector(isUserApproved);
  const plan = useWork(managePlans);
  // While this is truthy it stands in for both plan rows, so the note about a missing account is
  // not shown to someone whose approval is still unknown.
  const unknown = useUnknown([isUserApproved], { onBlue: true, small: true, skeleton: <WaitingRows rows={2} /> });
  // Both plan rows spread this, so disabled and note follow the same flag and a row is not
  // disabled without its reason.
  const plans = { onBlue: true, disabled: !isApproved, note: isApproved ? undefined : t(texts.needsAccount) };
  return (
    <MenuPage
      title={t(mapPaymentInfo.payment)}
      footer={<CheckButton whiteButton label={t(texts.done)} onCheckPressed={back} style={styles.done} />}
    >
      <RowGroup title={t(mapPaymentInfo.paymentInformation)}>
        <Row onBlue title={t(mapPaymentInfo.paymentOption)} onPress={() => go('PaymentOptions')} />
      </RowGroup>
      <RowGroup title={t(mapPaymentInfo.savingsPlan)}>
        {unknown || (
          <>
            <Row {...plans} title={t(mapPaymentInfo.setUpAccount)} onPress={() => go('ATS')} />
            <Row
              {...plans}
              title={t(mapPaymentInfo.managePlan)}
              onPress={plan.start}
              end={plan.waits ? <Ring color={tone.white} /> : undefined}
            />
          </>
        )}
      </RowGroup>
    </MenuPage>
  );
}

const styles = StyleSheet.create({ done: { alignSelf: 'flex-end' } });
