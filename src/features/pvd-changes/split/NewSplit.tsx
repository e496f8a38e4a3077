/*
 * Takes a new share for each of the two main funds and hands them on once they add up to the
 * whole. The funds come from the opening request, while the typed shares live as text in rates,
 * matched to the funds by index alone. Their sum is read in two ways: live from rates for the
 * button, and from total for the warning, which may lag behind. On leaving, afterShares gets the
 * shares, together with the transfer if there is one.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { MainFundList } from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { size } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { fields, inHundredths, sumOf, whole } from '../shares';
import { ShareNote, TodayAndNew } from '../TodayAndNew';
import { changeTexts, nameOf } from '../texts';
import type { ChosenTransfer } from '../transfers';
import { useOpening } from '../useOpening';
import { afterShares, pageOf, sharesOf } from '../ways';

/**
 * The words for lacks and exceeds end in a blank because the difference is joined straight onto
 * them.
 */
const texts = textTable({
  title: ['Specify Proportion', 'กำหนดสัดส่วน'],
  specify: ['Specify Contribution Allocation', 'กําหนดสัดส่วนเงินเข้ากองทุน'],
  rule: ['Total proportion must be 100.00%', 'สัดส่วนเงินเข้ากองทุนรวมกันต้องเท่ากับ 100.00%'],
  lacks: ['Proportion is still lacking ', 'สัดส่วนเงินเข้ากองทุนของท่านยังขาดอีก '],
  exceeds: ['Proportion is exceeded by ', 'สัดส่วนเงินเข้ากองทุนของท่านเกินมา '],
});

/** How new contributions are split between the two main funds. The name of the page tells whether money is moved as well. */
export default function NewSplit({ route: { params } }: PageProps<ChosenTransfer>) {
  const t = useText();
  const { way } = pageOf(useRoute().name);
  const isTransfer = way === 'transfer';
  // The check asks for exactly two funds, since rates has two places and a third fund would have
  // no share of its own there.
  const opening = useOpening('main funds', async () => {
    const { mainFundDetials } = await askFund<MainFundList>(
      pvdChangePaths.contributionAllocation.inquiryMainFund,
      {},
      (data) => data.mainFundDetials?.length === 2,
    );
    return mainFundDetials;
  });
  const funds = opening.answer ?? [];

  const [rates, setRates] = useState<readonly string[]>(['0.00', '0.00']);
  /** What they were together when that was last looked at: with a transfer once a field is left, else while one types. */
  const [total, setTotal] = useState(whole);
  // The sum is taken from the new array, not from rates, which still holds the old texts until the
  // next render.
  const put = (place: number, rate: string, looks: boolean) => {
    const all = rates.map((each, index) => (index === place ? rate : each));
    setRates(all);
    if (looks) setTotal(sumOf(all));
  };
  // Since total starts as the whole, the untouched zeros are not marked wrong, though the button
  // is already disabled by the live sum. Shares of 60.00 and 30.00 then read as lacking 10, and
  // 60.00 and 50.00 as exceeded by 10.
  const isWrong = total !== whole;
  const difference = `${inHundredths(Math.abs(whole - total))}%`;

  // Each fund keeps its own fields and gains newRate from its index. The fund that money leaves is
  // named to sharesOf for a transfer alone.
  const work = useFundWork(() => {
    const split = funds.map((fund, index) => ({ ...fund, newRate: rates[index] ?? '' }));
    return afterShares(way, sharesOf(split, isTransfer ? params?.from_fund_No : undefined), isTransfer ? params : {});
  });
  return (
    <ChangeStep
      steps={isTransfer ? [4, 5] : [1, 3]}
      title={texts.title}
      opening={opening}
      work={work}
      next={{ content: changeTexts.next, disabled: sumOf(rates) !== whole, onPress: work.start }}
    >
      <Card style={styles.card}>
        <AppText type="b16" role="heading">
          {t(texts.specify)}
        </AppText>
        {funds.map((fund, index) => (
          <TodayAndNew
            key={fund.fund_No}
            name={t(nameOf(fund))}
            // Only here a fund that gets nothing today shows its zero.
            today={isTransfer ? String(fund.contribution_Allocation_Rate ?? '') : fund.contribution_Allocation_Rate}
            value={rates[index] ?? ''}
            field={isTransfer ? fields.splitOfTransfer : fields.split}
            onChange={(rate) => put(index, rate, !isTransfer)}
            onLeave={(rate) => put(index, rate, isTransfer)}
            wrong={isWrong}
          />
        ))}
        <View style={styles.note}>
          <ShareNote wrong={isWrong}>
            {isWrong ? t(total < whole ? texts.lacks : texts.exceeds) + difference : t(texts.rule)}
          </ShareNote>
        </View>
      </Card>
    </ChangeStep>
  );
}

/**
 * The note takes 16 of the card's gap of 24 back, so 8 remain between it and the last field.
 */
const styles = StyleSheet.create({
  card: { gap: size(24), paddingVertical: size(24) },
  /** It belongs to the fields above. */
  note: { marginTop: size(-16) },
});
