import { type Ref, useImperativeHandle } from 'react';
import { BirthdayInput, type DateRange, useDateInWords } from './forms/DateInput';
import { usePicker } from './forms/onePicker';
import { Icon } from './Icon';
import { PickField, type PickFieldProps } from './PickField';
import { size } from './theme';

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
