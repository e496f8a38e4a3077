import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { PvdMainFund } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from './ChangeStep';
import { nameOf } from './texts';
import { useOpening } from './useOpening';

const texts = textTable({
  choose: ['Please select your fund which you\nneed to proceed the transaction', 'เลือกกองทุนของท่าน\nที่ท่านต้องการทำรายการ'],
});

interface Props {
  steps: readonly [now: number, all: number];
  title: TextEntry;
  lead: TextEntry;
  /** Checks the fund that is tapped, by `useFundWork`; it is told of the others, too. */
  work: { start: (fund: PvdMainFund, all: readonly PvdMainFund[]) => unknown; runs: boolean; notice: ReactNode };
}

/** Which of the member's main funds a change is about. */
export function FundList({ steps, title, lead, work }: Props) {
  const t = useText();
  const opening = useOpening('main funds', () => askFund<PvdMainFund[]>(pvdPaths.mainFunds, {}, (data) => data.length));
  const funds = opening.answer ?? [];
  return (
    <ChangeStep steps={steps} title={title} lead={lead} opening={opening} work={work}>
      <AppText type="t16" style={styles.words}>
        {evenLines(t(texts.choose))}
      </AppText>
      <View style={styles.funds}>
        {funds.map((fund) => (
          <PrimaryButton
            key={fund.fund_No}
            kind="white"
            content={t(nameOf(fund))}
            onPress={() => work.start(fund, funds)}
          />
        ))}
      </View>
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  words: { marginBottom: size(24), color: tone.white },
  funds: { gap: size(16) },
});
