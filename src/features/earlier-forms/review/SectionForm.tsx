/*
 * Turns one section of the review into a form. `SectionForm` works out the starting values once,
 * from the record and from its wording in the review, and `SectionFields` draws the fields with
 * their current lists, the groups of children and one button that saves or cancels. What is typed
 * lives in the store under the single form name `allDetails`, so two of these forms open at once
 * would share their values. Saving hands the values to `onSave` and then closes the section.
 */
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AddressKind, thailand } from '@/shared/addresses';
import type { FieldDefinition, FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { internationalNumber, isRealNumber } from '@/shared/mobileNumber';
import { fundEntries } from '@/shared/profileValues';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { required } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { changeField, submitForm } from '@/store/slices/form';
import { requestOnBoarding } from '@/store/slices/reference';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { FieldGroup } from '@/ui/kyc/FieldGroup';
import { useMakeRoom } from '@/ui/PageScroll';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, widthPercentageToDP } from '@/ui/theme';
import { childFieldNames, childGroup, childValues, stampsIn } from '../childFields';
import { useAddressFields } from '../useAddressFields';
import { reviewSections, type SectionName } from './reviewSections';
import { getLists, getRecord, getReviewValues } from './reviewValues';

const form = 'allDetails';
const belowHead = size(120);
type Fields = Record<string, FieldDefinition>;

/** What a field begins with. A choice is known by its code, whether its list has come or not. */
function firstValue({ dropDown, constant }: FieldDefinition, known: unknown, shown: unknown) {
  // A dash in the review stands for nothing and must not turn into typed text.
  if (!dropDown) return shown === '-' ? '' : (shown ?? '');
  // The entry from the list comes first. While the list lacks it, a recorded code 1004 gives `{
  // code: '1004', value: '' }`, so the choice isn't lost. Thailand is only the last resort of a
  // constant field.
  return shown ?? (known ? { code: String(known), value: '' } : constant ? thailand : undefined);
}

/** What a section begins with, and its fields as they fit that. */
function begin(fields: Fields, record: FormValues, shown: FormValues) {
  // The definitions passed in are changed below (`noEdit`, `hide`), so they must not be shared
  // with another form.
  const values: Record<string, unknown> = {};
  for (const [name, field] of Object.entries(fields)) values[name] = firstValue(field, record[name], shown[name]);
  const { phone, expireDate, numberId } = fields;
  // Set before the checks run, because each check gets all the values. A record without a type
  // counts as type 1.
  if (numberId) values.typeId = { code: String(record.typeId ?? '1') };
  if (phone) {
    // Taken from the record, since the review may word the number differently.
    values.phone = internationalNumber(String(record.phone ?? ''));
    // A real number on record can't be changed here, and any other is open for typing.
    phone.noEdit = isRealNumber(record.phone as string);
  }
  if (expireDate) expireDate.hide = record.identificationExpiryFlag === 'Y';
  for (const [name, field] of Object.entries(fields)) {
    // A field without checks of its own counts as required, so a locked field that is empty opens
    // up. This has to follow the phone's `noEdit` above, which it may undo.
    const isWrong = (field.validate ?? [required]).some((check) => check(values[name], values));
    // Nobody else could put it right.
    if (isWrong) field.noEdit = false;
  }
  return { fields, values };
}

/** Some occupations are told in words. */
const asksFor: Readonly<Record<string, readonly string[]>> = {
  businessOther: ['060713'],
  occupationOther: ['130101', '099'],
};

/**
 * Sections that aren't listed use the address fields without a prefix.
 */
const addressKinds: Partial<Record<SectionName, AddressKind>> = {
  'Contact Details': 'contact',
  'Workplace Details': 'company',
};

/** The same fields, with what their lists offer at this moment. */
function useLive(name: SectionName, fields: Fields): Fields {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const lists: Readonly<Record<string, FieldDefinition['dropDownData']>> = useAppSelector(getLists);
  const places = useAddressFields(form, addressKinds[name] ?? '');
  // Before the form has started there is no state for it. The code is then empty, and both fields
  // for words stay hidden.
  const occupation = useAppSelector(
    ({ form: { [form]: state } }) => (state?.values.occupation as { code?: string } | undefined)?.code ?? '',
  );
  // The first match decides: address fields, then fields for words, then plain lists.
  const live = (key: string): FieldDefinition => {
    if (key in places) return places[key] ?? {};
    if (key in asksFor) return { hide: !asksFor[key]?.includes(occupation) };
    const dropDownData = key === 'sourceOfFund' ? fundEntries(language) : lists[key];
    // Only a list that came back empty offers another request. One that is undefined leaves the
    // field as it was defined.
    const retry = dropDownData?.length === 0 ? () => void dispatch(requestOnBoarding()) : undefined;
    return dropDownData ? { dropDownData, retry } : {};
  };
  // The live part is spread last, so it wins over the definition.
  return Object.fromEntries(Object.entries(fields).map(([key, field]) => [key, { ...field, ...live(key) }]));
}

/** The groups of the children in the form, and what adds one. */
function useChildren(values: FormValues) {
  const dispatch = useAppDispatch();
  // A stamp identifies a child for as long as the form is open, whatever its position. If the
  // second of three is removed, the third moves to index 1 but keeps its stamp, and so its fields
  // and values.
  const [stamps, setStamps] = useState(() => stampsIn(values));
  const remove = (stamp: string) => {
    setStamps((before) => before.filter((each) => each !== stamp));
    // Dropping the stamp only takes the group off the screen. The values have to be cleared too,
    // or they would still be saved.
    for (const field of childFieldNames(stamp)) dispatch(changeField(form, field, undefined));
  };
  return {
    groups: stamps.map((stamp, index) => childGroup(stamp, index, remove)),
    // The current time sets the new child apart from those already there.
    add: () => setStamps((before) => [...before, String(Date.now())]),
  };
}

interface Props {
  name: SectionName;
  /** Made for this form alone. */
  fields: () => Fields;
  onSave: (values: FormValues) => void;
  onClose: () => void;
}

/** One section of the review as a form. */
export function SectionForm({ name, fields, onSave, onClose }: Props) {
  const t = useText();
  const [record, shown] = [useAppSelector(getRecord), useAppSelector(getReviewValues)];
  // Worked out once, on the first render. Lists or a record that arrive later must not overwrite
  // what is being typed.
  const [started] = useState(() => {
    const { values, ...rest } = begin(fields(), record, shown);
    // `begin` covers only the fields of the section, so the children's values are added
    // separately.
    const children = name === 'Family Details' ? childValues(record.children as []) : {};
    return { ...rest, values: { ...values, ...children } };
  });
  const makeRoom = useMakeRoom();
  const place = useRef<ComponentRef<typeof View>>(null);
  // A longer form above it, which has closed for this one, may have drawn it out of sight.
  useLayoutEffect(() => {
    // The difference is negative: with the mark at 120, a form whose top is at 20 asks for -100.
    // One at the mark or below it asks for nothing.
    place.current?.measureInWindow((_left, top) => top < belowHead && makeRoom(top - belowHead));
  }, [makeRoom]);
  const save = (values: FormValues) => {
    onSave(values);
    onClose();
  };
  return (
    <View ref={place}>
      <FieldGroup title={t(reviewSections[name].title)}>
        <Form name={form} initialValues={started.values} onSubmit={save}>
          <SectionFields {...started} name={name} onClose={onClose} />
        </Form>
      </FieldGroup>
    </View>
  );
}

function SectionFields({ name, fields, values, onClose }: ReturnType<typeof begin> & Pick<Props, 'name' | 'onClose'>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const live = useLive(name, fields);
  const { groups, add } = useChildren(values);
  const isValid = useAppSelector(isValidForm(form));
  const all: FieldDefinitions = { ...live, children: groups };
  return (
    <View style={styles.form}>
      <FormFieldsBuilder labelled fields={all} />
      {name === 'Family Details' && (
        <PrimaryButton kind="clear" content={`+ ${t(texts.addChild)}`} onPress={add} style={styles.add} />
      )}
      <PrimaryButton
        content={t(isValid ? texts.save : texts.cancel)}
        onPress={() => (isValid ? dispatch(submitForm(form)) : onClose())}
        style={styles.save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: size(16) },
  add: { borderStyle: 'dashed' },
  save: { alignSelf: 'center', width: widthPercentageToDP(60) },
});
