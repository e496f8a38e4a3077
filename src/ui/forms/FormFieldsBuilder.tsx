import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type Entry, type FieldDefinition, type FieldDefinitions, isGone } from '@/shared/fieldDefinition';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { AppText } from '../AppText';
import { useTellMissing } from '../AwaitingButton';
import { moderateScale, size, tone } from '../theme';
import { DateInput } from './DateInput';
import { DropDownInput } from './DropDownInput';
import { useField, useFormName } from './Form';
import { type FieldProps, type Focusable, rulesOf, typingOf, useWords } from './fieldProps';
import { labelledFields } from './labelledFields';
import { RadioButtonInput } from './RadioButtonInput';
import { fieldWidth } from './RoundField';
import { InputPassword, TextFieldInput } from './TextFieldInput';

interface Props {
  fields: FieldDefinitions;
  /** A record of the page: each input is filed in it under its field's name, to be focused from there. */
  inputs?: Record<string, Focusable | null>;
  /** The return key of the last entry. */
  onSubmit?: () => void;
  /** The name of the field that takes the focus as it is drawn. */
  autoFocus?: string;
  /** Around each field. */
  containerStyle?: ViewStyle;
  /** The fields look like those on the steps of an application, and a form submitted too early leads to what is wrong. */
  labelled?: boolean;
}

/** All entries in their order; the groups of a list stand in its place. */
const inOrder = (fields: FieldDefinitions): [string, FieldDefinition][] =>
  Object.entries(fields).flatMap(([name, entry]) => {
    if (Array.isArray(entry)) return entry.flatMap(inOrder);
    const definition = entry as FieldDefinition;
    return definition.hide ? [] : [[name, definition] as [string, FieldDefinition]];
  });

/** Says the first mistake of a form that was submitted with some, and leads there. */
function useTellMistake(entries: ReturnType<typeof inOrder>, isOn = false) {
  const words = useWords();
  const tell = useTellMissing();
  const form = useFormName();
  const isInFront = useIsFocused();
  const submits = useAppSelector(({ form: { [form]: state } }) => state?.submits ?? 0);
  const told = useRef(submits);
  useEffect(() => {
    if (told.current === submits) return;
    told.current = submits;
    const { syncErrors = {}, values = {} } = store.getState().form[form] ?? {};
    const [name = '', { placeholder, dropDownData }] = entries.find(([name]) => syncErrors[name]) ?? ['', {}];
    const message = syncErrors[name];
    if (!message || !isOn || !isInFront) return;
    // Of an empty field the message doesn't say which one it is.
    const isFilled = values[name] && !isGone(dropDownData, values[name] as Entry);
    tell({ words: isFilled ? message : `${words(placeholder)}: ${message}` });
  });
}

/** Draws the fields of a form from their definitions; it stands inside a `Form`. */
export function FormFieldsBuilder({ fields, inputs: given, onSubmit, autoFocus, containerStyle, labelled }: Props) {
  const words = useWords();
  const own = useRef<Record<string, Focusable | null>>({}).current;
  const inputs = given ?? own;
  const entries = inOrder(fields);
  useTellMistake(entries, labelled);
  return (
    <View style={!labelled && styles.column}>
      {entries.map(([name, definition], index) => {
        const { component, title, line } = definition;
        if (component) return <View key={name}>{component}</View>;
        if (line) return <View key={name} style={styles.line} />;
        if (title) {
          return (
            <AppText key={name} role="heading" style={[styles.heading, labelled ? styles.group : styles.title]}>
              {words(definition.text)}
            </AppText>
          );
        }
        const next = entries[index + 1]?.[0];
        const Field = (labelled ? labelledFields : roundFields)[kindOf(definition)];
        return (
          <View key={name} style={[labelled && styles.labelled, containerStyle]}>
            {definition.label && !labelled && !definition.radioButtons && (
              <AppText style={styles.heading}>{words(definition.placeholder)}</AppText>
            )}
            <Field
              name={name}
              definition={definition}
              autoFocus={name === autoFocus}
              isLast={!next}
              onReturn={() => (next ? inputs[next]?.focus() : onSubmit?.())}
              ref={(input) => {
                inputs[name] = input;
              }}
            />
          </View>
        );
      })}
    </View>
  );
}

/** What every kind of input takes from its definition. */
function useOwn({ definition, ref }: FieldProps) {
  const { placeholder, label, disabled, noEdit, style = styles.field } = definition;
  const words = useWords()(placeholder);
  return { label: words, placeholder: label ? '' : words, disabled, noEdit, style, ref };
}

function Radios({ name, definition }: FieldProps) {
  const { label, placeholder, description, options = [], noEdit } = definition;
  const words = useWords();
  return (
    <RadioButtonInput
      {...useField<unknown>(name, rulesOf(definition))}
      noEdit={noEdit}
      caption={words(label ? placeholder : description)}
      tight={label}
      options={options.map(({ value, text }) => ({ value, text: words(text) }))}
    />
  );
}

function Day(props: FieldProps) {
  const { minimumDate, maximumDate } = props.definition;
  const field = useField<string>(props.name, rulesOf(props.definition));
  return <DateInput {...field} {...useOwn(props)} minimumDate={minimumDate} maximumDate={maximumDate} />;
}

function List(props: FieldProps) {
  const { dropDownData, editable, constant, loader, retry, callback } = props.definition;
  const field = useField<Entry>(props.name, rulesOf(props.definition));
  const list = { dropDownData, editable, constant, loader, retry, callback };
  return <DropDownInput {...field} {...useOwn(props)} {...list} />;
}

function Words(props: FieldProps) {
  const { name, definition } = props;
  const { password, multiline, editable, emailinput } = definition;
  const { label, ...own } = useOwn(props);
  const Input = password ? InputPassword : TextFieldInput;
  return (
    <Input
      {...useField(name, definition)}
      {...own}
      {...typingOf(props)}
      {...{ multiline, editable, emailinput }}
      aria-label={label}
    />
  );
}

const roundFields = { Words, List, Day, Radios };

/** The last kind that is set wins. */
const kindOf = ({ radioButtons, date, password, dropDown }: FieldDefinition) =>
  radioButtons ? 'Radios' : date ? 'Day' : dropDown && !password ? 'List' : 'Words';

const styles = StyleSheet.create({
  column: { width: fieldWidth, alignSelf: 'center' },
  labelled: { marginBottom: size(8) },
  field: { marginVertical: moderateScale(4) },
  heading: {
    marginLeft: moderateScale(8),
    fontSize: moderateScale(16),
    lineHeight: moderateScale(24),
    fontWeight: '600',
    color: tone.white,
  },
  group: { marginLeft: 0, marginTop: size(16), marginBottom: size(16) },
  title: { marginTop: moderateScale(20), marginBottom: moderateScale(4) },
  line: {
    height: 1,
    marginHorizontal: moderateScale(20),
    marginVertical: moderateScale(13),
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
});
