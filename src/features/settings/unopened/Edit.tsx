/*
 * Draws the form for one section of the profile from its description in editSections. Edit checks
 * the section named by the route, Form copies that section's slice of the store into its own state
 * and requests the lists, and Field picks the input for each field. Typing changes only the copy;
 * Save dispatches it and goes back, so leaving in another way drops the changes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { type ReferenceItem, requestDistricts, requestPostcode } from '@/store/slices/reference';
import { receiveName } from '@/store/slices/softOnboarding';
import { CheckButton } from '@/ui/CheckButton';
import { DropDownInput } from '@/ui/forms/DropDownInput';
import { RadioButtonInput } from '@/ui/forms/RadioButtonInput';
import { TextFieldInput } from '@/ui/forms/TextFieldInput';
import { MenuPage } from '@/ui/MenuPage';
import { size } from '@/ui/theme';
import { type EditField, editSections } from './editSections';

type Values = Record<string, unknown>;
type SectionName = keyof typeof editSections;

const answers = [
  { value: true, text: 'Yes' },
  { value: false, text: 'No' },
];

/** Lists that are on their way. */
const loaders = [
  'retrievingCountries',
  'retrievingGenders',
  'retrievingDoctypes',
  'retrievingMaritalStatuses',
  'retrievingProvinces',
  'retrievingDistricts',
  'retrievingPostcodes',
  'retrievingOccupations',
  'retrievingMonthlyIncomes',
  'retrievingIncomeSources',
] as const;

/** The forms hold what a list shows, not its codes: of entries that show the same the last one counts. */
const entryOf = (list: readonly ReferenceItem[], text: unknown) => list.findLast(({ value }) => value === text);

/** The lists that hang on the chosen province and district. */
function useLinkedLists({ province, district }: Values, isLinked: boolean) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { provinces, districts } = useAppSelector(({ editReducer }) => editReducer);
  // Undefined as long as the list lacks an entry with the chosen text, for instance before it has
  // arrived. The effects below then send no request.
  const provinceCode = entryOf(provinces, province)?.code;
  const districtCode = entryOf(districts, district)?.code;
  useEffect(() => {
    if (isLinked && provinceCode) dispatch(requestDistricts(language, provinceCode));
  }, [dispatch, language, isLinked, provinceCode]);
  // Needs both codes, so it waits for the districts that the effect above has requested. A new
  // language requests both lists again.
  useEffect(() => {
    if (isLinked && provinceCode && districtCode) dispatch(requestPostcode(language, provinceCode, districtCode));
  }, [dispatch, language, isLinked, provinceCode, districtCode]);
}

interface FieldProps {
  field: EditField;
  value: unknown;
  onChange: (value: unknown) => void;
}

function Field({ field: { label, from, isLong, isQuestion }, value, onChange }: FieldProps) {
  // Undefined for a field without a list, which makes it a text field further down.
  const list = useAppSelector(({ editReducer }) => (from ? editReducer[from] : undefined));
  // One flag for all lists: while any of them is on its way, each drop-down shows as loading.
  const isLoading = useAppSelector(({ editReducer }) => loaders.some((loader) => editReducer[loader]));
  if (isQuestion) return <RadioButtonInput caption={label} options={answers} input={{ value, onChange }} />;
  if (!list) {
    return <TextFieldInput placeholder={label} value={String(value)} onChangeText={onChange} multiline={isLong} />;
  }
  // The form keeps the shown text as the value; the code is looked up only for the drop-down.
  const chosen = { value: String(value), code: entryOf(list, value)?.code };
  return (
    <DropDownInput
      label={label}
      dropDownData={list}
      loader={isLoading}
      input={{ value: chosen, onChange: (entry) => onChange(entry.value) }}
    />
  );
}

/** What the phone holds of one section of the profile. Only the tick keeps what has been changed. */
function Form({ name }: { name: SectionName }) {
  const { title, slice, save, load, fields } = editSections[name];
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // Read once, when the form mounts, so later changes to the store don't overwrite what is being
  // typed. The name lies in another slice and is added for the personal section only.
  const [values, setValues] = useState<Values>(() => {
    const state = store.getState();
    return { ...state[slice], ...(name === 'personal' && { name: state.softOnboardingReducer.name }) };
  });
  // The load lists are constants of editSections, so this runs again only for another language or
  // section.
  useEffect(() => {
    for (const request of load) dispatch(request(language));
  }, [dispatch, language, load]);
  // Hooks can't be called conditionally, so each section calls this and the flag keeps all but
  // contact idle.
  useLinkedLists(values, name === 'contact');

  const keep = () => {
    // The name is split off because it goes back to its own slice and not into the personal
    // details.
    const { name: own, ...rest } = values;
    if (name === 'personal') dispatch(receiveName(String(own)));
    dispatch(save(name === 'personal' ? { ...rest, taxDeduction: true } : rest));
    back();
  };
  // A field without after gives undefined, which ?? turns into true. The postcode needs both a
  // province and a district; a hidden field keeps its value and is saved with the rest.
  const shown = fields.filter(({ after }: EditField) => after?.every((each) => values[each]) ?? true);
  return (
    <MenuPage title={title} footer={<CheckButton whiteButton label="Save" onCheckPressed={keep} style={styles.keep} />}>
      <View style={styles.fields}>
        {shown.map((field: EditField) => (
          <Field
            key={field.name}
            field={field}
            value={values[field.name]}
            onChange={(value) => setValues((before) => ({ ...before, [field.name]: value }))}
          />
        ))}
      </View>
    </MenuPage>
  );
}

/** The earlier form for what the phone holds of a customer, section by section. */
export default function Edit({ route: { params } }: PageProps<{ sectionName: string }>) {
  const name = params?.sectionName ?? '';
  // The key mounts a new Form for another section, so that its state is read from the right slice.
  return name in editSections ? <Form key={name} name={name as SectionName} /> : <MenuPage title="" />;
}

const styles = StyleSheet.create({
  fields: { alignItems: 'center', gap: size(16), paddingBottom: size(24) },
  keep: { alignSelf: 'flex-end' },
});
