/*
 * Follows an order through its components on one sheet, from fund summary and cart card to terms,
 * payment, account steps and the final details. One sample cart item serves the summaries and the
 * confirm cards; later parts take literals, some as numbers and some as strings already formatted.
 * The only state is the tick of the terms rows.
 */
import { useState } from 'react';
import empty from '@/assets/pictures/notice-empty';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import type { CartItem } from '@/store/slices/dashboard';
import { OpenAccountSteps } from '@/ui/account/OpenAccountSteps';
import { PromptBlock } from '@/ui/account/Prompt';
import { PayButton, PayCard } from '@/ui/bank/PayButton';
import { Card } from '@/ui/Card';
import { ConfirmFundCard } from '@/ui/cart/ConfirmFundCard';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { FundSummary } from '@/ui/fund/FundSummary';
import { Icon } from '@/ui/Icon';
import { OrderSummary } from '@/ui/order/OrderSummary';
import { TotalInvestment } from '@/ui/order/TotalInvestment';
import { TransactionDetails } from '@/ui/order/TransactionDetails';
import { size, tone } from '@/ui/theme';
import { OnBlue, Part } from '../Part';

/**
 * The refusal is a sample text passed straight to ConfirmFundCard as its error; no amount is
 * checked here.
 */
const texts = textTable({
  name: ['Varnel Global Technology Equity', 'วาร์\u2060เนล เทคโนโลยีโลก'],
  category: ['Regional & Global Fund', 'กองทุนต่างประเทศ'],
  refused: ['This fund takes at most 100,000 baht in one order.', 'กองทุนนี้รับรายการละไม่เกิน 100,000 บาท'],
  total: ['Total investment', 'จำนวนเงินลงทุน'],
  thb: ['THB', 'บาท'],
  allBanks: ['(Pay via mobile banking with all banks)', '(ชำระผ่าน Mobile banking ได้ทุกธนาคาร)'],
});

/** What the way from a fund to its order is made of. */
export default function Orders() {
  const t = useText();
  // Shared by the first two terms rows, the second of which shows its opposite. Pressing either
  // flips both, so one ticked and one unticked row are on view at any time. The third row stays
  // unticked.
  const [agrees, setAgrees] = useState(false);
  // Built inside the component because its name and category go through t and must follow the
  // language.
  const fund: CartItem = {
    fund_no: 0,
    fund_code: ['VARNEL GTECH'],
    fund_name: t(texts.name),
    fund_category: t(texts.category),
    risk_level: 7,
    NAVperUnit: 18.4275,
    NAV_EffDate: '2026-12-24',
    ipo_started_date: '2026-01-01',
    ipo_ended_date: '2099-12-31',
    First_lowbuy_val: 1000,
    amount: 100_000,
  };
  // The second FundSummary puts its overrides after the spread, since placed before it they would
  // be replaced by 18.4275 and the date. It shows a fund with a zero NAV and no NAV date. The
  // three TransactionDetails cover a purchase, a redemption with redeemFlow and a switch with
  // switchFlow. The figures of the switch fit the fund above: 5,000.00 / 18.4275 gives 271.3336
  // units. Amounts differ in kind, too: the purchase passes the number 50_000, while redeemed and
  // switched figures are strings with their commas in place.
  return (
    <>
      <Part name="FundSummary">
        <Card>
          <FundSummary fund={fund} />
        </Card>
        <Card>
          <FundSummary fund={{ ...fund, NAVperUnit: 0, NAV_EffDate: undefined }} />
        </Card>
      </Part>
      <Part name="ConfirmFundCard">
        <ConfirmFundCard fund={fund} />
        <ConfirmFundCard fund={fund} error={t(texts.refused)} />
        <ConfirmFundCard fund={fund} screen="confirm" />
      </Part>
      <OnBlue>
        <Part onBlue name="TotalInvestment">
          <TotalInvestment amount={1234.5} text={t(texts.total)} currency={t(texts.thb)} />
          <TotalInvestment amount={2_000_000} text={t(texts.total)} currencyOnTheRight={false} />
        </Part>
        <Part onBlue name="TermsCheckRow">
          <TermsCheckRow isChecked={agrees} onClick={() => setAgrees(!agrees)} />
          <TermsCheckRow isChecked={!agrees} ndidTermsAndCond onClick={() => setAgrees(!agrees)} />
          <TermsCheckRow isChecked={false} isEarly ndidTermsAndCond type="t14" onClick={() => {}} />
        </Part>
        <Part onBlue name="OrderSummary">
          <OrderSummary name={t(texts.name)} amount="50,000.00" effectiveDate="2026-12-28" />
        </Part>
        <Part onBlue name="PayButton, PayCard">
          <PayButton of="kasikorn" />
          <PayCard
            mark={<Icon name="qr" size={size(40)} color={tone.press} />}
            title="QR Code"
            note={t(texts.allBanks)}
          />
        </Part>
        <Part onBlue name="OpenAccountSteps" note="active, foreigner">
          <OpenAccountSteps active={2} foreigner />
        </Part>
      </OnBlue>
      <Part name="TransactionDetails">
        <TransactionDetails
          fundName={t(texts.name)}
          fundNo="0142"
          amount={50_000}
          bank="VUD"
          effectiveDate="2026-12-28"
          isInitialInvestment
        />
        <TransactionDetails redeemFlow fundName={t(texts.name)} fundNo="0142" redeemUnits="1,234.5678" />
        <TransactionDetails
          switchFlow
          fundName={t(texts.name)}
          fundNo="0142"
          toFundName="VARNEL STFI"
          toFundNo="0003"
          switchAmount="5,000.00"
          switchUnits="271.3336"
          effectiveDate="2026-12-28"
        />
      </Part>
      <Part name="PromptBlock">
        <PromptBlock picture={empty} texts={[0, 1, 2]} second="register" or onPress={() => {}} onSecond={() => {}} />
      </Part>
    </>
  );
}
