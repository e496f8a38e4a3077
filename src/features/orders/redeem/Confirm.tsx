/*
 * Shows a redemption for the last time before it is confirmed: the fund, the quantity next to what
 * is held, the bank account and the total. Whether unitValue is 0 decides if the whole page counts
 * in units or in baht. Nothing is sent from here; the order travels as the callback parameter to
 * the page that takes the code.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { recordScreen } from '@/services/activity';
import { mapBankCodeToName } from '@/services/orders/mapBankCodeToName';
import type { Fund, Holding } from '@/services/types';
import { formatMoney, knownMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { mapRedeem as texts } from '@/shared/texts/orders';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getProfileData } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { Confirmation } from '../Confirmation';
import { forFund } from '../forFund';
import { OrderSlip } from '../OrderSlip';

interface Params {
  fund: Fund;
  /** Of these two the one that was given, the other is 0. */
  amountValue?: number;
  unitValue?: number;
  /**
   * Can be missing altogether; the page then has neither a held quantity nor a price to work with.
   */
  portfolio?: Partial<Holding>;
  effectiveDate?: string;
}

/** What is about to be sold, where the money goes, and when. A code confirms it. */
export default forFund<Params>(['fund'], function Confirm(params) {
  const { fund, amountValue = 0, unitValue = 0, portfolio = {}, effectiveDate } = params;
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const { bankCode, accountNo } = useAppSelector(getProfileData('bankDetails'));
  const isBusy = useAppSelector((state) => state.dashboardReducer.loading);
  useEffect(() => recordScreen('Redemption_Confirm', 'Redemption_Confirm'), []);

  // The unit side wins whenever it is not 0. It picks the number of decimals, the held figure and
  // the way the total is reached, so these have to follow the same flag.
  const inUnits = unitValue !== 0;
  const decimals = inUnits ? 4 : 2;
  const held = inUnits ? portfolio.unit : portfolio.amount;
  // What units are worth is known once their price is.
  const total = inUnits ? unitValue * (portfolio.navPrice ?? 0) : amountValue;
  // Thai puts the word behind the figure, English in front of it.
  const counted = (figure: string, word: TextEntry) => (isThai ? `${figure} ${t(word)}` : `${t(word)} ${figure}`);
  // The amount means units or baht depending on the units flag beside it: 12.5 units travel as
  // amount 12.5 with units true. When both values are 0, allAmount is true.
  const next = () =>
    push('OTP_Transaction', {
      message: 'Confirm-Redeem',
      effectiveDate,
      callback: {
        amount: inUnits ? unitValue : amountValue,
        fundNo: fund.fund_no,
        units: inUnits,
        allAmount: !unitValue && !amountValue,
        fundName: fund.fund_name,
        totalValue: total,
        category: fund.fund_category,
        NAVperunit: fund.NAVperUnit,
        FundCode: fund.fund_code?.[0],
        item_category: fund.fund_category,
      },
    });
  // With 100 units and a navPrice of 12.5 the total is 1250. Without a price it comes to 0 and is
  // printed as '-', so that an unknown worth doesn't look like nothing.
  return (
    <Confirmation steps={[3, 4]} busy={isBusy} onNext={next}>
      <OrderSlip
        from={fund.fund_name}
        amount={formatMoney(inUnits ? unitValue : amountValue, decimals)}
        behind={`/ ${counted(knownMoney(held, decimals), inUnits ? texts.redeem_units : texts.redeem_THB)}`}
        effectiveDate={effectiveDate}
      >
        <AppText type="b14">{bankCode ? mapBankCodeToName(bankCode) : '-'}</AppText>
        <AppText type="t14" style={{ color: tone.grey }}>
          {accountNo}
        </AppText>
        <View style={styles.total}>
          <AppText type="b16">{total ? counted(formatMoney(total), texts.redeem_THB) : '-'}</AppText>
          <About />
        </View>
      </OrderSlip>
    </Confirmation>
  );
});

/** It has one wording for everybody. */
const about = { title: 'About', text: 'Total amount you will redeem', ok: 'Ok' };

/** Says what the total means. */
function About() {
  // Kept in here, so opening the dialog doesn't draw the whole order again.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TapArea label={about.title} hitSlop={size(12)} onPress={() => setOpen(true)}>
        <Icon name="info" size={size(24)} color={tone.blue} />
      </TapArea>
      <Dialog
        visible={isOpen}
        onClose={close}
        title={about.title}
        text={about.text}
        actions={<PrimaryButton content={about.ok} onPress={close} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginTop: size(8) },
});
