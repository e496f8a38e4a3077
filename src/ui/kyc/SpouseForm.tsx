import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { normalizeApostrophes } from '@/shared/normalizers';
import { isLatinName, pattern_thai, pattern_thaiSurname } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { useAsked } from './asked';

const texts = textTable({
  title: ['Spouse’s Details', 'ข้อมูลคู่สมรส'],
  firstName: ['Name in Thai', 'ชื่อภาษาไทย'],
  lastName: ['Surname in Thai', 'นามสกุลภาษาไทย'],
  firstNameEn: ['Name in English', 'ชื่อภาษาอังกฤษ'],
  lastNameEn: ['Surname in English', 'นามสกุลภาษาอังกฤษ'],
  wrongFirst: ['Please fill in the name in Thai language.', 'กรุณากรอกชื่อเป็นภาษาไทย'],
  wrongLast: ['Please fill in the last name in Thai language.', 'กรุณากรอกนามสกุลเป็นภาษาไทย'],
  wrongFirstEn: ['Please fill in the name in English.', 'กรุณากรอกชื่อเป็นภาษาอังกฤษ'],
  wrongLastEn: ['Please fill in the last name in English.', 'กรุณากรอกนามสกุลเป็นภาษาอังกฤษ'],
  both: ['Please fill in both names, or neither.', 'กรุณากรอกทั้งชื่อและนามสกุล หรือเว้นว่างทั้งสองช่อง'],
});

export interface Spouse {
  spouseFirstName: string;
  spouseLastName: string;
  /** Nobody is asked for it. */
  spouseIdentificationNo: '';
}
export const noSpouse: Spouse = { spouseFirstName: '', spouseLastName: '', spouseIdentificationNo: '' };

type Field = 'spouseFirstName' | 'spouseLastName';
const fields = ['spouseFirstName', 'spouseLastName'] as const;
/** In a correction the labels say whose names they are. */
const ofSpouse = { spouseFirstName: 'ชื่อคู่สมรส', spouseLastName: 'นามสกุลคู่สมรส' };

/** The names are written as they stand in the papers of whoever tells them. */
const forms = {
  thai: {
    isName: (name: string, field: Field) =>
      (field === 'spouseLastName' ? pattern_thaiSurname : pattern_thai).test(name),
    spouseFirstName: [texts.firstName, texts.wrongFirst],
    spouseLastName: [texts.lastName, texts.wrongLast],
  },
  foreign: {
    isName: isLatinName,
    spouseFirstName: [texts.firstNameEn, texts.wrongFirstEn],
    spouseLastName: [texts.lastNameEn, texts.wrongLastEn],
  },
} as const;
const formOf = (isForeigner: boolean) => forms[isForeigner ? 'foreign' : 'thai'];

/** A name can't be right, or is missing beside the other one. */
const complaintOf = (spouse: Spouse, field: Field, isForeigner: boolean): TextEntry | undefined => {
  const form = formOf(isForeigner);
  const name = spouse[field].trim();
  if (name) return form.isName(name, field) ? undefined : form[field][1];
  return fields.some((each) => spouse[each].trim()) ? texts.both : undefined;
};

/** What keeps the step from ending. */
export const spouseComplaint = (spouse: Spouse, isForeigner: boolean) =>
  fields.map((field) => complaintOf(spouse, field, isForeigner)).find(Boolean);

interface Props {
  spouse: Spouse;
  onChange: (change: Partial<Spouse>) => void;
  isForeigner: boolean;
  /** The application is in. */
  corrects?: boolean;
  onLeave?: (field: Field, isValid: boolean) => void;
}

export function SpouseForm({ spouse, onChange, isForeigner, corrects, onLeave }: Props) {
  const t = useText();
  const [left, setLeft] = useState<Partial<Record<Field, boolean>>>({});
  const isAsked = useAsked();
  return (
    <View style={styles.fields}>
      <AppText type="b16" role="heading" style={styles.title}>
        {t(texts.title)}
      </AppText>
      {fields.map((field) => {
        const complaint = complaintOf(spouse, field, isForeigner);
        // Who leaves a field empty may still be on the way to the other one.
        const isTold = isAsked || (left[field] && spouse[field].trim());
        const label = formOf(isForeigner)[field][0];
        return (
          <TextField
            key={field}
            label={t(corrects ? { ...label, thai: ofSpouse[field] } : label)}
            required={corrects}
            onBlue
            value={spouse[field]}
            // Who types a name there means it instead.
            selectTextOnFocus={spouse[field] === '-'}
            error={isTold && complaint ? t(complaint) : undefined}
            onChangeText={(value) => onChange({ [field]: normalizeApostrophes(value) })}
            onFocus={() => setLeft((before) => ({ ...before, [field]: false }))}
            onBlur={() => {
              setLeft((before) => ({ ...before, [field]: true }));
              if (spouse[field]) onLeave?.(field, !complaint);
            }}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(8), marginBottom: size(24) },
  title: { marginBottom: size(8), color: tone.white },
});
