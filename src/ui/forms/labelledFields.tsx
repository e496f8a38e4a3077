import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatFromIso, formatToIso } from '@/shared/dates';
import { type Entry, isGone, type Validator } from '@/shared/fieldDefinition';
import { required } from '@/shared/validation';
import { AppText } from '../AppText';
import { DateField } from '../DateField';
import { DropDownField } from '../DropDownField';
import { useAsked } from '../kyc/asked';
import { Radio } from '../Radio';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { type FieldMeta, useField, useIsNeeded } from './Form';
import { type FieldProps, rulesOf, typingOf, useWords } from './fieldProps';
import { shownError } from './RoundField';
import { withCountry } from './TextFieldInput';

/** A list that is longer than a screen can be searched. */
const manyEntries = 12;

/** What every field takes from its definition. */
function useOwn({ name, definition }: FieldProps, meta: FieldMeta) {
  const { placeholder, disabled, noEdit, editable = true, constant, validate } = definition;
  const isFixed = disabled || noEdit || !editable || constant;
  const isAsked = useAsked();
  return {
    label: useWords()(placeholder),
    required: useIsNeeded(name, validate),
    disabled: isFixed,
    onBlue: true,
    // Whoever was led here reads why until it is right.
    error: isFixed ? undefined : shownError(isAsked ? { ...meta, touched: true, active: false } : meta),
  };
}

function Words(props: FieldProps) {
  const { input: field, meta } = useField<string>(props.name, props.definition);
  const { value, onChange, onFocus, onBlur } = withCountry(field);
  return (
    <TextField
      {...useOwn(props, meta)}
      {...typingOf(props)}
      value={value ?? ''}
      onChangeText={onChange}
      onFocus={onFocus}
      onBlur={onBlur}
      ref={props.ref}
    />
  );
}

const always = [required];

function List(props: FieldProps) {
  const { dropDownData = [], loader, retry, callback, validate = always, defaultValue } = props.definition;
  const checks = useMemo(
    () =>
      validate.map(
        (check): Validator =>
          (value, values) =>
            check(isGone(dropDownData, value as Entry) ? undefined : value, values),
      ),
    [validate, dropDownData],
  );
  const { input, meta } = useField<Entry>(props.name, { validate: checks, defaultValue });
  return (
    <DropDownField
      {...useOwn(props, meta)}
      items={dropDownData}
      busy={loader}
      retry={retry}
      search={dropDownData.length > manyEntries}
      value={input.value}
      onChange={(entry) => {
        callback?.(entry);
        input.onChange(entry);
      }}
    />
  );
}

function Day(props: FieldProps) {
  const { minimumDate, maximumDate } = props.definition;
  const { input, meta } = useField<string>(props.name, rulesOf(props.definition));
  return (
    <DateField
      {...useOwn(props, meta)}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      // The month may have been picked in the other language.
      value={formatFromIso(formatToIso(input.value)).replace(/^0/, '')}
      onChange={(day) => {
        input.onChange(day);
        input.onBlur();
      }}
      ref={props.ref}
    />
  );
}

function Radios({ name, definition }: FieldProps) {
  const { placeholder, description = placeholder, options = [], defaultValue = options[0]?.value } = definition;
  const words = useWords();
  const { input } = useField<unknown>(name, { ...rulesOf(definition), defaultValue });
  return (
    <View style={styles.question}>
      <AppText type="t16" style={styles.words}>
        {words(description)}
      </AppText>
      <Radio
        onBlue
        inRow
        label={words(description)}
        options={options.map(({ text }, index) => ({ value: index, label: words(text) }))}
        value={options.findIndex(({ value }) => value === input.value)}
        onChange={(index) => input.onChange(options[index]?.value)}
      />
    </View>
  );
}

/** The fields of a form that may open filled in: each says what it holds, as on the steps of an application. */
export const labelledFields = { Words, List, Day, Radios };

const styles = StyleSheet.create({
  question: { gap: size(16), paddingVertical: size(16) },
  words: { color: tone.white },
});
