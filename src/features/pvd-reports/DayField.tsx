import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import { DatePicker } from '@/ui/DatePicker';
import { Icon } from '@/ui/Icon';
import { usePicker } from '@/ui/onePicker';
import { PickField } from '@/ui/PickField';
import { screenWidth, size } from '@/ui/theme';
import { sentDay, shownDay } from './dates';
import { reportTexts } from './texts';

const texts = textTable({ from: ['From', 'จากวันที่'], to: ['To', 'ถึงวันที่'] });

const isNarrow = screenWidth < 360;

interface Props {
  label: string;
  placeholder?: string;
  value?: Date;
  /** Where the picker begins, if not today. */
  start?: Date;
  onChange: (day: Date) => void;
}

/** A day that is over, or today. */
export function DayField({ label, placeholder, value, start, onChange }: Props) {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const { isOpen, open, close } = usePicker();
  const today = new Date();
  return (
    <>
      <PickField
        inInk
        label={label}
        placeholder={placeholder ?? t(reportTexts.day)}
        text={value && shownDay(value, isThai)}
        isOpen={isOpen}
        onPress={open}
        icon={(color) => (
          <View style={styles.icon}>
            <Icon name="calendar" size={size(isNarrow ? 16 : 24)} color={color} />
          </View>
        )}
      />
      <DatePicker
        label={label}
        visible={isOpen}
        value={value ?? start ?? today}
        maximumDate={today}
        onClose={close}
        onPick={(day) => {
          onChange(day);
          close();
        }}
      />
    </>
  );
}

export interface Period {
  from?: Date;
  to?: Date;
}

/** How it goes out, once both days were chosen: the earlier one first. */
export function sentPeriod({ from, to }: Period) {
  if (!from || !to) return undefined;
  const [startDate = '', endDate = ''] = [from, to].map(sentDay).sort();
  return { startDate, endDate };
}

/** The first and the last day of a report. */
export function PeriodFields({ value, onChange }: { value: Period; onChange: (period: Period) => void }) {
  const t = useText();
  const { from, to } = value;
  return (
    <View style={styles.days}>
      <View style={styles.day}>
        <DayField label={t(texts.from)} value={from} start={to} onChange={(day) => onChange({ ...value, from: day })} />
      </View>
      <View style={styles.day}>
        <DayField label={t(texts.to)} value={to} start={from} onChange={(day) => onChange({ ...value, to: day })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', gap: size(8), marginVertical: size(8) },
  day: { flex: 1 },
  /** Two of these fields stand side by side: the day needs all the room, on a small phone also below the icon. */
  icon: isNarrow ? { position: 'absolute', top: size(12), right: size(12) } : { marginLeft: size(-16) },
});
