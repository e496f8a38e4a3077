import dayjs from 'dayjs';
import { type Ref, useImperativeHandle } from 'react';
import type { ViewStyle } from 'react-native';
import { dayFromIso, formatFromIso, formatToIso, gregorianYear } from '@/shared/dates';
import { useLanguage } from '@/store/hooks';
import { DatePicker } from '@/ui/DatePicker';
import { Icon } from '../Icon';
import { size, tone } from '../theme';
import { usePicker } from './onePicker';
import { type Bound, Lock, RoundPick, shownError } from './RoundField';

export interface DateRange {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** In Thai a year is a Buddhist one. Only the text says so: the value stays as it is. */
export function useDateInWords(date?: string) {
  const isThai = useLanguage() === 'thai';
  return isThai ? date?.replace(/\d{4}$/, (year) => String(gregorianYear(Number(year)) + 543)) : date;
}

interface BirthdayProps extends DateRange {
  /** What the date is of. */
  label: string;
  modalVisible: boolean;
  toggleModalDate: () => void;
  /** Receives "05 March 2020", the month in the chosen language. */
  onChange: (date: string) => void;
  /** The picker starts here, else today. */
  initialDate?: string;
}

/** The step from a field to the date picker of the phone, and back with the date as its text. */
export function BirthdayInput({
  label,
  modalVisible,
  toggleModalDate,
  onChange,
  initialDate,
  ...range
}: BirthdayProps) {
  const iso = formatToIso(initialDate);
  return (
    <DatePicker
      {...range}
      label={label}
      visible={modalVisible}
      value={iso ? dayFromIso(iso) : undefined}
      onClose={toggleModalDate}
      onPick={(date) => {
        onChange(formatFromIso(dayjs(date).format('YYYY-MM-DD')));
        toggleModalDate();
      }}
    />
  );
}

interface Props extends DateRange, Bound<string> {
  /** What the field is about; it stands in the empty field unless `placeholder` says otherwise. */
  label: string;
  placeholder?: string;
  initialDate?: string;
  disabled?: boolean;
  noEdit?: boolean;
  style?: ViewStyle;
  ref?: Ref<{ focus: () => void; blur: () => void }>;
}

/** A date field of the long forms. */
export function DateInput({
  input = {},
  meta,
  label,
  placeholder,
  initialDate,
  disabled,
  noEdit,
  style,
  ref,
  ...range
}: Props) {
  const { isOpen, open, close } = usePicker(input.onBlur);
  const isOff = disabled || noEdit;
  const show = () => {
    if (!isOff && open()) input.onFocus?.();
  };
  useImperativeHandle(ref, () => ({ focus: show, blur: close }));
  return (
    <>
      <RoundPick
        label={label}
        placeholder={placeholder}
        text={useDateInWords(input.value)}
        icon={noEdit ? <Lock /> : <Icon name="calendar" size={size(24)} color={tone.blue} />}
        error={shownError(meta)}
        disabled={disabled}
        isOpen={isOpen}
        onPress={isOff ? undefined : show}
        style={style}
      />
      <BirthdayInput
        {...range}
        label={label}
        modalVisible={isOpen}
        toggleModalDate={close}
        initialDate={initialDate ?? input.value}
        onChange={(date) => input.onChange?.(date)}
      />
    </>
  );
}
