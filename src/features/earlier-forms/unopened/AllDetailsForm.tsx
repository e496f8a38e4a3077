/*
 * Draws the sections of an application as cards, and the one being edited as a form in its card's
 * place. `rowsOf` makes a card's rows from the record and its wording, and `fieldsOf` prepares the
 * definitions for a form. When a form closes with values, they are kept for the next opening and
 * go to `onSave`, and it is up to the caller to save them.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FamilyMember, Id } from '@/services/types';
import { dayInWords, formatToIso } from '@/shared/dates';
import type { FormValues } from '@/shared/fieldDefinition';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { ReviewCard, type ReviewRow } from '@/ui/kyc/ReviewCard';
import { size } from '@/ui/theme';
import { numbered } from '../childFields';
import { labelsOf, modifyFields, reviewSections, type SectionName } from './reviewSections';
import { SectionForm } from './SectionForm';
import { Status } from './Status';
import { useReview } from './useReview';

/** A value as people read it. */
function inWords(value: unknown): string {
  if (value && typeof value === 'object') {
    // Lists differ in whether they call the words `value` or `name`. The code is shown only if
    // both are empty.
    const { value: words, name, code } = value as Record<string, string | undefined>;
    return words || name || code || '';
  }
  // A dash becomes empty, and `rowsOf` then leaves out its row.
  const words = String(value ?? '').replace(/^-$/, '');
  // Text that doesn't read as a date comes back unchanged.
  return dayInWords(formatToIso(words)) || words;
}
/**
 * 66812345678 becomes "+(66) - 81 - 234 - 5678". Anything but eleven or more plain digits stays as
 * it is.
 */
const numberInWords = (phone: unknown) =>
  String(phone ?? '').replace(/^(\d\d)(\d\d)(\d{3})(\d{4,})$/, '+($1) - $2 - $3 - $4');

/**
 * The order here is the order of the rows for each child.
 */
const childLabels = {
  firstName: texts.childsFirstName,
  lastName: texts.childsLastName,
  identificationNo: texts.childsIDNO,
  birthDate: texts.childsDateBirth,
};
const childParts = Object.keys(childLabels) as (keyof typeof childLabels)[];

interface Props {
  /** The registration office has found that the card differs. */
  areDopaFieldsEditable?: boolean;
  /** "THAI" or "Other", as the applicant has said. */
  nationality: string;
  onSave: (section: SectionName, values: FormValues) => void;
  /** What has become of the application. One that was refused stays as it is. */
  statusCode?: Id;
  editDisable?: boolean;
  comingFromMyProfile?: boolean;
  nationalityCode?: string;
}

/** What an application holds, section by section. One of them at a time turns into a form. */
export function AllDetailsForm(props: Props) {
  const { areDopaFieldsEditable = false, nationality, statusCode, editDisable, comingFromMyProfile, onSave } = props;
  const language = useLanguage();
  const { record, values } = useReview();
  const saving = useAppSelector(({ onboardingReducer }) => onboardingReducer.editLoading);
  const [edited, setEdited] = useState<SectionName>();
  /** What was sent last: a section that was refused begins with it. */
  const typed = useRef<Partial<Record<SectionName, FormValues>>>({}).current;
  // Only type 2 isn't Thai, so a record without a type counts as Thai.
  const isThai = String(record.typeId) !== '2';
  const nationalityCode = String(props.nationalityCode ?? record.nationality ?? 'unknown');
  // Either source is enough to make somebody foreign. A code that nobody knows becomes "unknown",
  // which isn't 0 and so counts as foreign too.
  const isForeign = nationality === 'Other' || nationalityCode !== '0';
  const canEdit = !editDisable && String(statusCode) !== '3';

  /** What only a Thai card tells. */
  const isShown = (name: string) =>
    name === 'lazerCode' ? isThai : !/Th$/.test(name) || (isThai && !(comingFromMyProfile && isForeign));
  const rowsOf = (name: SectionName): ReviewRow[] => {
    // A field that must not be shown gets empty words here and is dropped with the other empty
    // rows at the end.
    const rows = Object.entries(labelsOf(name, isThai)).map(([key, label]) => {
      const words = key === 'phone' ? numberInWords(values.phone) : inWords(values[key]);
      return [label, isShown(key) ? words : ''] as const;
    });
    const children = name === 'Family Details' ? ((record.children ?? []) as FamilyMember[]) : [];
    const ofChildren = children.flatMap((child, index) => {
      // The children come from the record and not from its wording, so their birthdays are put in
      // words here.
      const words = { ...child, birthDate: dayInWords(child.birthDate) };
      return childParts.map((part) => [numbered(childLabels[part], index), words[part] ?? ''] as const);
    });
    return [...rows, ...ofChildren].filter(([, words]) => words);
  };
  const fieldsOf = (name: SectionName) => {
    // Keys are deleted from this object below, so `fields()` has to make a new one each time.
    const fields = reviewSections[name].fields();
    for (const key of Object.keys(fields)) {
      // The fields of a Thai card go before `modifyFields` runs, which therefore sees only those
      // that remain.
      if ((key === 'lazerCode' && !isThai) || (isForeign && /^lazerCode$|Th$/.test(key))) delete fields[key];
    }
    const profile = [comingFromMyProfile, nationalityCode, statusCode] as const;
    modifyFields(name, fields, language, isThai, areDopaFieldsEditable, nationality, ...profile);
    return fields;
  };
  const draw = (name: SectionName) =>
    name === edited ? (
      <SectionForm
        key={name}
        name={name}
        fields={() => fieldsOf(name)}
        typed={typed[name]}
        onClose={(values) => {
          // Closing without values also forgets what was sent before, so the section next begins
          // from the record.
          typed[name] = values;
          if (values) onSave(name, values);
          setEdited(undefined);
        }}
      />
    ) : (
      <ReviewCard
        key={name}
        title={reviewSections[name].title}
        rows={rowsOf(name)}
        onEdit={canEdit ? () => setEdited(name) : undefined}
        busy={saving.includes(name)}
        status={name === 'Personal Details' && !!statusCode && <Status code={statusCode} />}
      />
    );
  return <View style={styles.sections}>{(Object.keys(reviewSections) as SectionName[]).map(draw)}</View>;
}

const styles = StyleSheet.create({ sections: { gap: size(16) } });
