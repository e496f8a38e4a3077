/*
 * Turns one section of the review into a form and hands the result back through onClose. Its
 * starting values, locks and hidden fields are settled once, from the record and what the review
 * shows. While it is open, lists, address fields and the occupation are read from the store and
 * laid over those fields at each render.
 */
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AddressKind, thailand } from '@/shared/addresses';
import type { FieldDefinition, FormValues } from '@/shared/fieldDefinition';
import { internationalNumber, isRealNumber } from '@/shared/mobileNumber';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { requestOnBoarding } from '@/store/slices/reference';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { FieldGroup } from '@/ui/kyc/FieldGroup';
import { useMakeRoom } from '@/ui/PageScroll';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, widthPercentageToDP } from '@/ui/theme';
import { childValues, useChildren } from '../childFields';
import { cardFields, fundSources, isInWords, lockedFields } from '../formValues';
import { adapted, useAddressFields } from '../useAddressFields';
import { reviewSections, type SectionName } from './reviewSections';
import { getLists } from './reviewValues';
import { useReview } from './useReview';

/**
 * The form, its validity, its submission, the address fields and the children all meet under this
 * key. Every section uses the same one, so only one section can be open at a time.
 */
const form = 'allDetails';
const belowHead = size(120);
type Fields = Record<string, FieldDefinition>;

/** What a field begins with. A choice is known by its code, whether its list has come or not. */
function firstValue({ dropDown, constant }: FieldDefinition, known: unknown, shown: unknown) {
  // A dash is how the review shows an empty value, so it must not become text in the input.
  if (!dropDown) return shown === '-' ? '' : (shown ?? '');
  return shown ?? (known ? { code: String(known), value: '' } : constant ? thailand : undefined);
}

/** What a section begins with, and its fields as they fit that. */
function begin(fields: Fields, record: FormValues, shown: FormValues) {
  // Fills the values first, since lockedFields below judges them as a whole. The fields passed in
  // are changed, so they have to be copies.
  const values: Record<string, unknown> = {};
  for (const [name, field] of Object.entries(fields)) values[name] = firstValue(field, record[name], shown[name]);
  const { phone, expireDate, numberId } = fields;
  // No section lists typeId as a field, so the loop above doesn't bring it along. Without a
  // recorded one it is '1'.
  if (numberId) values.typeId = { code: String(record.typeId ?? '1') };
  if (phone) {
    values.phone = internationalNumber(String(record.phone ?? ''));
    // Locked only if the number on record is a real one; an unusable or absent number can be typed
    // anew.
    phone.noEdit = isRealNumber(record.phone as string);
  }
  if (expireDate) expireDate.hide = record.identificationExpiryFlag === 'Y';
  // What can't be right is open: nobody else could correct it.
  const right = lockedFields(values);
  // This can open a field but never lock one: a locked numberId that isn't in right becomes
  // editable, while one that was open stays open.
  for (const name of cardFields) if (fields[name]) fields[name].noEdit &&= right.includes(name);
  return { fields, values };
}

/**
 * The kinds match how the field names begin, as in contactProvince and companyProvince. The other
 * sections pass an empty kind, which suits the plain province of Residential Details.
 */
const addressKinds: Partial<Record<SectionName, AddressKind>> = {
  'Contact Details': 'contact',
  'Workplace Details': 'company',
};

/** The same fields, with what their lists offer at this moment. */
function useLive(name: SectionName, fields: Fields): Fields {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const lists = useAppSelector(getLists);
  const places = useAddressFields(form, addressKinds[name] ?? '');
  const occupation = useAppSelector(({ form: { [form]: state } }) => state?.values.occupation);
  // Address fields come first, then the two fields for own words, which hide unless the occupation
  // calls for them, and last the plain lists.
  const live = (key: string): FieldDefinition => {
    if (key in places) return places[key] ?? {};
    if (key === 'occupationOther' || key === 'businessOther') return { hide: !isInWords(key, occupation) };
    const dropDownData = key === 'sourceOfFund' ? fundSources(language) : lists[key];
    // An empty list offers a retry that requests the lists again. A field that has no list at all
    // gets neither a list nor a retry.
    const retry = dropDownData?.length === 0 ? () => void dispatch(requestOnBoarding()) : undefined;
    return dropDownData ? { dropDownData, retry } : {};
  };
  return adapted(fields, Object.fromEntries(Object.keys(fields).map((key) => [key, live(key)])));
}

/** Words for another occupation are left behind. */
const said = (values: FormValues) =>
  isInWords('occupationOther', values.occupation) ? values : { ...values, occupationOther: '' };

interface Props {
  name: SectionName;
  /** Made for this form alone. */
  fields: () => Fields;
  /** What the form was left with before. */
  typed?: FormValues;
  /** Gets what is to be saved, if anything is. */
  onClose: (values?: FormValues) => void;
}

/** One section of the review as a form. */
export function SectionForm({ name, fields, typed, onClose }: Props) {
  const t = useText();
  const review = useReview();
  // Runs once per mounted form, so a later change of the review can't overwrite what is being
  // typed. Even with typed values begin has to run, because it also sets the locks and the hidden
  // fields.
  const [started] = useState(() => {
    const { record } = review;
    const { values, ...rest } = begin(fields(), record, review.values);
    const children = name === 'Family Details' ? childValues(record.children as []) : {};
    return { ...rest, values: typed ?? { ...values, ...children } };
  });
  const makeRoom = useMakeRoom();
  const place = useRef<ComponentRef<typeof View>>(null);
  // A longer form above it, which has closed for this one, may have drawn it out of sight.
  useLayoutEffect(() => {
    // Moves the page only if the top is too high. If belowHead came to 120, a top at 20 would ask
    // for -100, and one at 300 for nothing.
    place.current?.measureInWindow((_left, top) => top < belowHead && makeRoom(top - belowHead));
  }, [makeRoom]);
  return (
    <View ref={place}>
      <FieldGroup title={t(reviewSections[name].title)}>
        <Form
          name={form}
          initialValues={started.values}
          onSubmit={(values) => onClose(name === 'Occupation Details' ? said(values) : values)}
        >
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
  // Called for every section, since hooks can't depend on a condition; only Family Details draws
  // more.
  const { children, more } = useChildren(form, values);
  // Decides what the single button does: a valid form is submitted and closes with its values, any
  // other closes without values, so nothing is saved.
  const isValid = useAppSelector(isValidForm(form));
  return (
    <View style={styles.form}>
      <FormFieldsBuilder labelled fields={{ ...live, children }} />
      {name === 'Family Details' && more}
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
  save: { alignSelf: 'center', width: widthPercentageToDP(60) },
});
