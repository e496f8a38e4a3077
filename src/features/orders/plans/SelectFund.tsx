import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund } from '@/services/types';
import type { DropDownItem, Entry, FormValues } from '@/shared/fieldDefinition';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { requestListOfFunds } from '@/store/slices/orderWizards';
import { BluePage } from '@/ui/BluePage';
import { DropDownField } from '@/ui/DropDownField';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Form, useField } from '@/ui/forms/Form';
import { NextButton } from '@/ui/NextButton';
import { size } from '@/ui/theme';

const form = 'RSPFundSelect';

/** The funds as choices, to be found by their short codes, too. One without a number can't be bought. */
export const getDropdownData = (funds: readonly Fund[]): DropDownItem[] =>
  funds.flatMap((fund) => {
    const code = fundNumber(fund);
    const { fund_name: name, fund_code } = fund;
    return code === undefined ? [] : { name, value: name, code: String(code), abbr: fund_code[0] };
  });

/** The fund that a new plan buys. */
export default function SelectFund() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isValid = useAppSelector(isValidForm(form));
  const isLoading = useAppSelector((state) => state.rspReducer.requestingListOfFunds);
  const load = useCallback(() => void dispatch(requestListOfFunds()), [dispatch]);
  useEffect(load, [load]);
  const next = ({ purchasedFunds }: FormValues) => {
    const { code, value } = purchasedFunds as Entry;
    go('Contribute', { fund: { FundNo: code, fundName: value } });
  };
  return (
    <>
      <BluePage
        isLarge
        title={t(texts.fundRSP)}
        leave={{ icon: 'x', onPress: back }}
        footer={
          <NextButton
            whiteButton
            isCheckDisabled={!isValid}
            onCheckPressed={() => dispatch(submitForm(form))}
            buttonStyle={styles.next}
          />
        }
      >
        <View style={styles.field}>
          <Form name={form} onSubmit={next}>
            <FundField retry={load} />
          </Form>
        </View>
      </BluePage>
      <FullScreenLoader isLoading={isLoading} />
    </>
  );
}

function FundField({ retry }: { retry: () => void }) {
  const t = useText();
  const { input } = useField<Entry>('purchasedFunds');
  const funds = useAppSelector((state) => state.rspReducer.fundList);
  const hasFailed = useAppSelector(requestListOfFunds.error) !== undefined;
  const items = useMemo(() => getDropdownData(funds), [funds]);
  return (
    <DropDownField
      onBlue
      search
      label={t(texts.selectFund)}
      items={items}
      value={input.value}
      onChange={input.onChange}
      retry={hasFailed && !items.length ? retry : undefined}
    />
  );
}

const styles = StyleSheet.create({ field: { marginTop: size(32) }, next: { alignSelf: 'flex-end' } });
