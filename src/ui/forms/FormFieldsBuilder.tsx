import { useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Entry, FieldDefinition, FieldDefinitions } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { moderateScale, tone } from '../theme';
import { DateInput } from './DateInput';
import { DropDownInput } from './DropDownInput';
import { useField } from './Form';
import { RadioButtonInput } from './RadioButtonInput';
import { fieldWidth } from './RoundField';
import { InputPassword, TextFieldInput } from './TextFieldInput';

interface Focusable {
  focus: () => void;
}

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
}

/** All entries in their order; the groups of a list stand in its place. */
const inOrder = (fields: FieldDefinitions): [string, FieldDefinition][] =>
  Object.entries(fields).flatMap(([name, entry]) => {
    if (Array.isArray(entry)) return entry.flatMap(inOrder);
    const definition = entry as FieldDefinition;
    return definition.hide ? [] : [[name, definition] as [string, FieldDefinition]];
  });

/** Draws the fields of a form from their definitions; it stands inside a `Form`. */
export function FormFieldsBuilder({ fields, inputs: given, onSubmit, autoFocus, containerStyle }: Props) {
  const words = useWords();
  const own = useRef<Record<string, Focusable | null>>({}).current;
  const inputs = given ?? own;
  const entries = inOrder(fields);
  return (
    <View style={styles.column}>
      {entries.map(([name, definition], index) => {
        const { component, title, line } = definition;
        if (component) return <View key={name}>{component}</View>;
        if (line) return <View key={name} style={styles.line} />;
        if (title) {
          return (
            <AppText key={name} role="heading" style={[styles.heading, styles.title]}>
              {words(definition.text)}
            </AppText>
          );
        }
        const next = entries[index + 1]?.[0];
        const Field = kindOf(definition);
        return (
          <View key={name} style={containerStyle}>
            {definition.label && !definition.radioButtons && (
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

/** Definitions hold texts in both languages, or one that is the same in both. */
function useWords() {
  const t = useText();
  return (text: TextEntry | string = '') => (typeof text === 'string' ? text : t(text));
}

interface FieldProps {
  name: string;
  definition: FieldDefinition;
  autoFocus: boolean;
  isLast: boolean;
  onReturn: () => void;
  ref: (input: Focusable | null) => void;
}

/** What every kind of input takes from its definition. */
function useOwn({ definition, ref }: FieldProps) {
  const { placeholder, label, disabled, noEdit, style = styles.field } = definition;
  const words = useWords()(placeholder);
  return { label: words, placeholder: label ? '' : words, disabled, noEdit, style, ref };
}

/** Only what is typed is made right on its way. */
const rulesOf = ({ validate, defaultValue }: FieldDefinition) => ({ validate, defaultValue });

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
  const { name, definition, autoFocus, isLast, onReturn } = props;
  const { validate, password, maxLength, keyboardType, autoCapitalize, autoCorrect } = definition;
  const { multiline, blurOnSubmit, editable, emailinput, secureTextEntry } = definition;
  const { label, ...own } = useOwn(props);
  const Input = password ? InputPassword : TextFieldInput;
  return (
    <Input
      {...useField(name, definition)}
      {...own}
      {...{ maxLength, keyboardType, autoCapitalize, autoCorrect, multiline, blurOnSubmit }}
      {...{ editable, emailinput, secureTextEntry }}
      aria-label={label}
      autoFocus={autoFocus}
      enablesReturnKeyAutomatically={!validate}
      returnKeyType={isLast ? 'go' : 'next'}
      onSubmitEditing={onReturn}
    />
  );
}

/** The last kind that is set wins. */
const kindOf = ({ radioButtons, date, password, dropDown }: FieldDefinition) =>
  radioButtons ? Radios : date ? Day : dropDown && !password ? List : Words;

const styles = StyleSheet.create({
  column: { width: fieldWidth, alignSelf: 'center' },
  field: { marginVertical: moderateScale(4) },
  heading: {
    marginLeft: moderateScale(8),
    fontSize: moderateScale(16),
    lineHeight: moderateScale(24),
    fontWeight: '600',
    color: tone.white,
  },
  title: { marginTop: moderateScale(20), marginBottom: moderateScale(4) },
  line: {
    height: 1,
    marginHorizontal: moderateScale(20),
    marginVertical: moderateScale(13),
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
});
