import Picker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { fieldTexts } from '@/shared/texts/fields';
import { useLanguage, useText } from '@/store/hooks';
import { PrimaryButton } from './PrimaryButton';
import { Sheet } from './Sheet';

export interface DatePickerProps {
  visible: boolean;
  /** What the date is of. */
  label: string;
  /** The day that was picked before. */
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onPick: (date: Date) => void;
  onClose: () => void;
}

/** Android brings a dialog of its own. One that fails to open closes quietly. */
function AndroidPicker({ visible, value, minimumDate, maximumDate, onPick, onClose }: DatePickerProps) {
  const end = useRef({ onPick, onClose });
  end.current = { onPick, onClose };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens once, with what holds at that moment
  useEffect(() => {
    if (!visible) return;
    const closed = () => end.current.onClose();
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value: value ?? new Date(),
      minimumDate,
      maximumDate,
      onValueChange: (_, date) => end.current.onPick(date),
      onDismiss: closed,
      onError: closed,
    });
    // The dialog does not outlive its field.
    return () => void DateTimePickerAndroid.dismiss('date').catch(() => {});
  }, [visible]);
  return null;
}

/** The wheels stop at the last day that they offer, and who doesn't turn them means that one. */
const lastDay = (maximumDate?: Date) =>
  new Date(Math.min(Date.now(), maximumDate?.getTime() ?? Number.POSITIVE_INFINITY));

function Wheels({ minimumDate, maximumDate, value = lastDay(maximumDate), onPick }: DatePickerProps) {
  const t = useText();
  const language = useLanguage();
  const [date, setDate] = useState(value);
  return (
    <>
      <Picker
        mode="date"
        display="spinner"
        themeVariant="light"
        locale={language === 'thai' ? 'th-TH' : 'en-GB'}
        value={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onValueChange={(_, next) => setDate(next)}
      />
      <PrimaryButton content={t(fieldTexts.ok)} onPress={() => onPick(date)} />
    </>
  );
}

/** The date picker of the phone. */
export function DatePicker(props: DatePickerProps) {
  if (Platform.OS === 'android') return <AndroidPicker {...props} />;
  return (
    <Sheet visible={props.visible} onClose={props.onClose} label={props.label} heading="plain">
      <Wheels {...props} />
    </Sheet>
  );
}
