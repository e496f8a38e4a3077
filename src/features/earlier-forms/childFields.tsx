import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { FamilyMember } from '@/services/types';
import { formatFromIso } from '@/shared/dates';
import type { FieldDefinition, FormValues } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { normalizeIdNo, normalizePersonName } from '@/shared/normalizers';
import { fieldTexts } from '@/shared/texts/fields';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useAppDispatch, useText } from '@/store/hooks';
import { changeField } from '@/store/slices/form';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { getOrdinalNumber } from './ordinals';

const name = (placeholder: FieldDefinition['placeholder'], maxLength: number): FieldDefinition => ({
  placeholder,
  maxLength,
  normalize: normalizePersonName,
  autoCapitalize: 'words',
});

/** Says of which child something is. The Thai ordinal follows what it numbers. */
export const numbered = ({ english, thai }: TextEntry, index: number): TextEntry => ({
  english: `${getOrdinalNumber(index)} ${english}`,
  thai: thai + getOrdinalNumber(index, 'thai'),
});

/** The fields of one child, by the names that follow its stamp. */
const fields: Readonly<Record<string, FieldDefinition>> = {
  firstName: name(texts.firstNameGeneric, 20),
  lastName: name(texts.lastNameGeneric, 30),
  id: { placeholder: texts.idNumber, maxLength: 13, normalize: normalizeIdNo },
  birthday: {
    date: true,
    placeholder: texts.dateOfBirth,
    get minimumDate() {
      const now = new Date();
      return new Date(now.getFullYear() - 99, now.getMonth(), now.getDate());
    },
    get maximumDate() {
      return new Date();
    },
  },
};

/** What a field of the child with this stamp is called. */
const fieldOf = (stamp: string, field: string) => `child-${stamp}-${field}`;

const childFieldNames = (stamp: string) => Object.keys(fields).map((field) => fieldOf(stamp, field));

/** The stamps of all children in a form, each once, in their order. */
const stampsIn = (values: FormValues = {}) => [
  ...new Set(
    Object.entries(values)
      .filter(([field, value]) => field.startsWith('child-') && value)
      .map(([field]) => field.split('-')[1] ?? ''),
  ),
];

/** Children on record as values of a form: their places are their stamps. Those who are added have the time as theirs. */
export const childValues = (children: readonly FamilyMember[] = []): FormValues =>
  Object.assign(
    {},
    ...children.map(({ firstName, lastName, identificationNo, birthDate }, index) => ({
      [fieldOf(String(index), 'firstName')]: firstName,
      [fieldOf(String(index), 'lastName')]: lastName,
      [fieldOf(String(index), 'id')]: identificationNo,
      [fieldOf(String(index), 'birthday')]: formatFromIso(birthDate),
    })),
  );

/** The groups of the children in a form that begins with these values, and the button that adds one. */
export function useChildren(form: string, values: FormValues) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [stamps, setStamps] = useState(() => stampsIn(values));
  const change = (next: string[]) => {
    LayoutAnimation.linear();
    setStamps(next);
  };
  const remove = (stamp: string) => {
    for (const field of childFieldNames(stamp)) dispatch(changeField(form, field, null));
    change(stamps.filter((each) => each !== stamp));
  };
  const add = () => change([...stamps, String(Date.now())]);
  return {
    children: stamps.map((stamp, position) => childGroup(stamp, position, remove)),
    more: <PrimaryButton kind="clear" content={`+ ${t(texts.addChild)}`} onPress={add} style={styles.more} />,
  };
}

/** The group of one child: a title with a cross, and four fields. Its position is counted from 0. */
const childGroup = (stamp: string, position: number, remove: (stamp: string) => void) => ({
  [fieldOf(stamp, '_title')]: { component: <ChildTitle position={position} onRemove={() => remove(stamp)} /> },
  ...Object.fromEntries(Object.entries(fields).map(([field, definition]) => [fieldOf(stamp, field), definition])),
});

function ChildTitle({ position, onRemove }: { position: number; onRemove: () => void }) {
  const t = useText();
  const title = t(numbered(texts.childsDetails, position));
  return (
    <View style={styles.title}>
      <AppText type="b16" role="heading" style={styles.words}>
        {title}
      </AppText>
      <TapArea label={`${t(fieldTexts.erase)} ${title}`} hitSlop={10} onPress={onRemove}>
        <Icon name="x" size={size(24)} color={tone.white} />
      </TapArea>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginTop: size(24), marginBottom: size(16) },
  words: { flex: 1, color: tone.white },
  more: { marginTop: size(16), borderStyle: 'dashed' },
});
