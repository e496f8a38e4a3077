import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useText } from '@/store/hooks';
import { Radio } from '@/ui/Radio';

/** By the names that the service gives them. */
const frequencies = {
  MTH: texts.everyMonth,
  QUA: texts.everyThree,
  MDY: texts.everySix,
  YEA: texts.everyYear,
} as const;
export type Frequency = keyof typeof frequencies;

interface Props {
  value: Frequency;
  onChange: (frequency: Frequency) => void;
}

/** How often a plan buys. */
export function RspRadioList({ value, onChange }: Props) {
  const t = useText();
  return (
    <Radio
      onBlue
      label={t(texts.setRSPfrequency)}
      options={(Object.keys(frequencies) as Frequency[]).map((each) => ({ value: each, label: t(frequencies[each]) }))}
      value={value}
      onChange={onChange}
    />
  );
}
