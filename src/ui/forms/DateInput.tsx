import { type Ref, useImperativeHandle } from 'react';
import type { ViewStyle } from 'react-native';
import { BirthdayInput, type DateRange, useDateInWords } from '../DateField';
import { Icon } from '../Icon';
import { usePicker } from '../onePicker';
import { size, tone } from '../theme';
import { type Bound, Lock, RoundPick, shownError } from './RoundField';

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
