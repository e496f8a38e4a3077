import dayjs from 'dayjs';
import { type Ref, useImperativeHandle } from 'react';
import { dayFromIso, formatFromIso, formatToIso, gregorianYear } from '@/shared/dates';
import { useLanguage } from '@/store/hooks';
import { DatePicker } from './DatePicker';
import { Icon } from './Icon';
import { usePicker } from './onePicker';
import { PickField, type PickFieldProps } from './PickField';
import { size } from './theme';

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

interface Props extends PickFieldProps, DateRange {
  /** The day as "05 March 2020", the month in the language in which it was picked. */
  value?: string;
  onChange: (value: string) => void;
  onOpen?: () => void;
  /** Lets the field before it lead here. */
  ref?: Ref<{ focus: () => void }>;
}

/** A date is picked, never typed. */
export function DateField({ value, onChange, onOpen, minimumDate, maximumDate, ref, ...rest }: Props) {
  const { isOpen, open, close } = usePicker();
  const show = () => {
    if (open()) onOpen?.();
  };
  useImperativeHandle(ref, () => ({ focus: show }));
  return (
    <>
      <PickField
        {...rest}
        text={useDateInWords(value)}
        isOpen={isOpen}
        onPress={show}
        icon={(color) => <Icon name="calendar" size={size(24)} color={color} />}
      />
      <BirthdayInput
        label={rest.label}
        modalVisible={isOpen}
        toggleModalDate={close}
        initialDate={value}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onChange={onChange}
      />
    </>
  );
}
