/*
 * Draws the buying account with the funds in its cart, and has the cart checked before the
 * customer goes on to confirm. Funds that are present come as cards, those still on their way as
 * skeleton rows. Confirm runs checkCart, gathers the reasons it reports and turns the verdict into
 * the next page or one of two dialogs. AccountSkeleton keeps the same frame for the time before
 * the content is known.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { checkCart } from '@/services/orders/orderCheck';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { calculateFundsAmount, getUnitholderId } from '@/store/selectors';
import type { CartItem } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { AmountLimitDialog } from '@/ui/cart/AmountLimitDialog';
import { ConfirmFundCard } from '@/ui/cart/ConfirmFundCard';
import cartCardStyles from '@/ui/cart/cartCardStyles';
import { RiskExpiredDialog } from '@/ui/cart/RiskExpiredDialog';
import { LeavingRows } from '@/ui/LeavingRows';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { type BoneLines, BoneRows, Skeleton } from '@/ui/Skeleton';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';

const texts = textTable({
  account: ['Mutual Fund Account ', 'บัญชีกองทุนรวม '],
  number: ['Unitholder Number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
  count: ['Total Funds', 'จำนวนกองทุนทั้งหมด'],
  funds: [' Funds', ' กองทุน'],
  total: ['Total Investment amount', 'จำนวนเงินลงทุนทั้งหมด'],
  thb: [' THB', ' บาท'],
  confirm: ['Confirm', 'ยืนยันรายการ'],
  less: ['Less details', 'ย่อรายละเอียด'],
  more: ['More details', 'ดูรายละเอียด'],
});

const numberOf = ({ fund_no }: CartItem) => fund_no;
const card = (fund: CartItem) => <ConfirmFundCard fund={fund} />;

const headLines: BoneLines = [[24, 128], [16, 176], [16], [16, 104, 128], [32, 72, 144]];
const fundLines: BoneLines = [[16, 96], [24, 144, 72], [8], [24, 64, 64], [25], [32, 80, 112], [8], [40, 120, 120]];

/** The same card before anything is known of it. */
export const AccountSkeleton = () => (
  <Skeleton rows={3} lines={fundLines} style={[cartCardStyles.account, styles.account]}>
    <View style={styles.head}>
      <BoneRows onBlue lines={headLines} />
    </View>
  </Skeleton>
);

/** The account that buys, with all that is in the cart. */
export function AccountCard() {
  const t = useText();
  const { selectedFunds: funds, cartLoading } = useAppSelector((state) => state.dashboardReducer);
  // A fund can be in cartLoading while its card already shows; it then gets no skeleton. With fund
  // 12 on show and cartLoading ['12', '15'], '15' alone is arriving and one row is drawn. Both
  // sides go through String so that 12 and '12' count as the same fund.
  const arriving = cartLoading.filter((fundNo) => !funds.some(({ fund_no }) => String(fund_no) === String(fundNo)));
  const amount = useAppSelector(calculateFundsAmount);
  const unitholderId = useAppSelector(getUnitholderId);
  const [isOpen, setOpen] = useState(true);
  // Marks the Confirm button busy, as does a cartLoading that isn't empty, even when the card of
  // that fund already shows.
  const [checking, setChecking] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isExpired, setExpired] = useState(false);
  const confirm = async () => {
    // Taken before the wait, since it has to remember the page on which Confirm was pressed.
    const isHere = noteHere();
    setChecking(true);
    const reasons: string[] = [];
    // Each call back adds one entry: the fund's first code, and the reason on the line below it. A
    // refusal later joins the entries with an empty line between them, so the dialog gets a single
    // text.
    const verdict = await checkCart(({ fund_code: [code] }, reason) => reasons.push(`${code}\n${reason}`));
    // Cleared before the place is checked, so the button isn't left busy for a customer who went
    // elsewhere and comes back.
    setChecking(false);
    // Who has gone elsewhere meanwhile isn't fetched back.
    if (!isHere()) return;
    // With first undefined, no fund is moved to the head of the list on the next page.
    if (verdict === 'fine') go('ConfirmTransaction', { first: undefined });
    if (verdict === 'refused') setRefusal(reasons.join('\n\n'));
    if (verdict === 'riskExpired') setExpired(true);
  };
  // On the open card the words are white. styles.closed turns the ground white, so they must
  // change to blue and grey to stay readable.
  const [ink, pale, strong] = isOpen ? [tone.white, tone.white, tone.white] : [tone.blue, tone.grey, tone.grey];
  const figure = (label: string, value: string, end?: boolean) => (
    <View style={end && styles.end}>
      <AppText type="t12" style={{ color: pale }}>
        {label}
      </AppText>
      <AppText type="b20" style={{ color: strong }}>
        {value}
      </AppText>
    </View>
  );
  return (
    <View style={[cartCardStyles.account, styles.account, !isOpen && styles.closed]}>
      <View style={styles.head}>
        <AppText type="b18" role="heading" style={{ color: ink }}>
          {t(texts.account)}
        </AppText>
        <AppText type="t12" style={{ color: ink }}>
          {t(texts.number) + (unitholderId ?? '')}
        </AppText>
        <View style={styles.figures}>
          {figure(t(texts.count), funds.length + t(texts.funds))}
          {figure(t(texts.total), formatMoney(amount) + t(texts.thb), true)}
        </View>
      </View>
      {isOpen && (
        <>
          <LeavingRows items={funds} keyOf={numberOf} gap={size(8)} row={card} />
          {arriving.length > 0 && <Skeleton rows={arriving.length} lines={fundLines} />}
          <PrimaryButton
            kind="white"
            content={t(texts.confirm)}
            busy={checking || cartLoading.length > 0}
            onPress={confirm}
            style={styles.confirm}
          />
        </>
      )}
      <WordsButton
        type="t12"
        content={t(isOpen ? texts.less : texts.more)}
        color={pale}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      <AmountLimitDialog reason={refusal} onClose={() => setRefusal(undefined)} />
      <RiskExpiredDialog visible={isExpired} onClose={() => setExpired(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  account: { gap: size(8), paddingTop: size(24), paddingBottom: size(8), paddingHorizontal: size(8) },
  closed: { backgroundColor: tone.white },
  head: { paddingHorizontal: size(16), paddingBottom: size(8) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8), marginTop: size(16) },
  end: { marginLeft: 'auto', alignItems: 'flex-end' },
  confirm: { marginTop: size(8) },
});
