import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { monthLookup } from '@/shared/dates';
import { fieldTexts } from '@/shared/texts/fields';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from './AppText';
import type { DatePickerProps } from './DatePicker';
import { Icon } from './Icon';
import { PrimaryButton } from './PrimaryButton';
import { Sheet } from './Sheet';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';

/** Year, month and day: three taps, whatever the year. A browser's own picker takes many more. */
export const DatePicker = ({ visible, ...rest }: DatePickerProps) => (
  <Sheet visible={visible} onClose={rest.onClose} label={rest.label}>
    <Calendar {...rest} />
  </Sheet>
);

const weekdays = {
  english: ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'],
  thai: ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'],
};

const count = (from: number, to: number) => Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
const midnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

function Calendar({ label, value, minimumDate, maximumDate, onPick, onClose }: Omit<DatePickerProps, 'visible'>) {
  const t = useText();
  const language = useLanguage();
  const [shown, setShown] = useState(value ?? new Date());
  const [step, setStep] = useState<'year' | 'month' | 'day'>(value ? 'day' : 'year');
  const year = shown.getFullYear();
  const month = shown.getMonth();

  const now = new Date().getFullYear();
  const first = midnight(minimumDate ?? new Date(now - 99, 0));
  const last = midnight(maximumDate ?? new Date(now + 20, 11, 31));
  const offers = (from: Date, to = from) => to >= first && from <= last;
  const offersMonth = (of: number) => offers(new Date(year, of, 1), new Date(year, of + 1, 0));

  const yearName = (of: number) => `${language === 'thai' ? of + 543 : of}`;
  const isPicked = (date: Date) => !!value && date.getTime() === midnight(value).getTime();
  const show = (date: Date, next: typeof step) => {
    setShown(date);
    setStep(next);
  };

  const years = count(first.getFullYear(), last.getFullYear()).map((of) => ({
    name: yearName(of),
    chosen: of === value?.getFullYear(),
    onPress: () => show(new Date(of, 0), 'month'),
  }));
  const months = count(0, 11).map((of) => ({
    name: monthLookup(of) ?? '',
    chosen: of === value?.getMonth() && year === value.getFullYear(),
    disabled: !offersMonth(of),
    onPress: () => show(new Date(year, of), 'day'),
  }));
  const days = count(1, new Date(year, month + 1, 0).getDate()).map((day) => {
    const date = new Date(year, month, day);
    return {
      name: `${day}`,
      label: `${day} ${monthLookup(month)} ${yearName(year)}`,
      chosen: isPicked(date),
      disabled: !offers(date),
      onPress: () => onPick(date),
    };
  });

  const turn = (by: 1 | -1) => {
    const disabled = !offersMonth(month + by);
    return (
      <TapArea
        label={t(by > 0 ? fieldTexts.nextMonth : fieldTexts.previousMonth)}
        disabled={disabled}
        often
        onPress={() => setShown(new Date(year, month + by))}
        style={styles.turn}
      >
        <Icon name={by > 0 ? 'right' : 'left'} size={size(24)} color={disabled ? tone.border : tone.blue} />
      </TapArea>
    );
  };

  return (
    <>
      <View style={styles.head}>
        <AppText type="b18" role="heading">
          {label}
        </AppText>
        <AppText type="t12" style={{ color: tone.grey }}>
          {t(fieldTexts[step])}
        </AppText>
      </View>
      <View style={styles.body}>
        {step === 'year' && <Years years={years} />}
        {step !== 'year' && (
          <View style={styles.bar}>
            {step === 'day' && turn(-1)}
            <TapArea
              role="button"
              onPress={() => setStep('year')}
              style={(pressed) => [styles.shown, pressed && { opacity: 0.5 }]}
            >
              <AppText type="b16" style={{ color: tone.deep }}>
                {step === 'day' && `${monthLookup(month)} `}
                {yearName(year)}
              </AppText>
              <Icon name="down" size={size(16)} color={tone.deep} />
            </TapArea>
            {step === 'day' && turn(1)}
          </View>
        )}
        {step === 'month' && <Grid cells={months} columns={3} height={size(72)} />}
        {step === 'day' && (
          <>
            <View style={styles.grid}>
              {weekdays[language].map((name) => (
                <AppText key={name} type="t12" style={styles.weekday}>
                  {name}
                </AppText>
              ))}
            </View>
            <Grid cells={days} columns={7} height={row} before={new Date(year, month, 1).getDay()} />
          </>
        )}
      </View>
      <PrimaryButton kind="outline" content={t(fieldTexts.cancel)} onPress={onClose} style={styles.cancel} />
    </>
  );
}

interface CellProps {
  name: string;
  /** What a screen reader says, where the name is short. */
  label?: string;
  chosen: boolean;
  disabled?: boolean;
  onPress: () => void;
}

interface GridProps {
  cells: readonly CellProps[];
  columns: number;
  height: number;
  /** Free places before the first cell. */
  before?: number;
}

const Grid = ({ cells, columns, height, before = 0 }: GridProps) => (
  <View style={styles.grid}>
    {cells.map(({ name, label, chosen, disabled, onPress }, index) => (
      <TapArea
        key={name}
        label={label}
        aria-selected={chosen}
        disabled={disabled}
        onPress={onPress}
        style={[
          styles.cell,
          { width: `${100 / columns}%`, height, marginLeft: index ? 0 : `${(100 / columns) * before}%` },
        ]}
      >
        <View style={[styles.mark, columns === 7 && styles.round, chosen && styles.chosen]}>
          <AppText type="t16" style={chosen ? styles.onBlue : disabled && { color: tone.border }}>
            {name}
          </AppText>
        </View>
      </TapArea>
    ))}
  </View>
);

/** Five years to a row, each row from a 0 or a 5: the eye finds one without reading them all. */
function Years({ years }: { years: readonly CellProps[] }) {
  const before = Number(years[0]?.name) % 5;
  const rows = count(0, Math.floor((years.length - 1 + before) / 5));
  // Most people were born in the later part of what is offered.
  const picked = years.findIndex(({ chosen }) => chosen);
  const middle = Math.floor((picked < 0 ? years.length * 0.7 : picked + before) / 5);
  return (
    <FlatList
      data={rows}
      keyExtractor={String}
      initialNumToRender={8}
      initialScrollIndex={Math.max(0, Math.min(middle - 3, rows.length - 7))}
      getItemLayout={(_, index) => ({ length: row, offset: row * index, index })}
      renderItem={({ item }) => (
        <Grid
          cells={years.slice(Math.max(0, item * 5 - before), item * 5 - before + 5)}
          columns={5}
          height={row}
          before={item ? 0 : before}
        />
      )}
    />
  );
}

const row = size(48);
const bodyHeight = row * 7 + size(24);

const styles = StyleSheet.create({
  head: { paddingBottom: size(16), borderBottomWidth: 1, borderBottomColor: tone.border },
  body: { height: bodyHeight },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: row },
  turn: { width: row, height: row, alignItems: 'center', justifyContent: 'center' },
  shown: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(4), height: row },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${100 / 7}%`, height: size(24), lineHeight: size(24), textAlign: 'center', color: tone.grey },
  cell: { alignItems: 'center', justifyContent: 'center' },
  mark: {
    height: size(40),
    minWidth: size(40),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(12),
    borderRadius: radius.full,
  },
  round: { width: size(40), paddingHorizontal: 0 },
  chosen: { backgroundColor: tone.blue },
  onBlue: { color: tone.white },
  cancel: { marginTop: size(16) },
});
