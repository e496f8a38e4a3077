import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { profilePaths } from '@/services/paths/profilePaths';
import type { Address } from '@/shared/addresses';
import { readAmount } from '@/shared/amounts';
import { withoutGone } from '@/shared/fieldDefinition';
import { normalizeThousands } from '@/shared/normalizers';
import { hasWorkplace, isAsked, missingField, type Occupation, type OccupationField } from '@/shared/occupation';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import {
  type ReferenceState,
  requestIncomeSources,
  requestMonthlyIncomes,
  requestOccupations,
} from '@/store/slices/reference';
import { DropDownField } from '../DropDownField';
import { TextField, type TextFieldProps } from '../TextField';
import { size } from '../theme';
import { type AddressPart, addressComplaint } from './AddressBlock';
import { useAsked } from './asked';
import { FieldGroup } from './FieldGroup';
import { useCountries, useList } from './useList';
import { useNamedList } from './useNamedList';
import { WorkplaceFields } from './WorkplaceFields';

const specify = ['Please Specify', 'โปรดระบุ'] as const;
export const occupationLabels = textTable<OccupationField>({
  occupation: ['Occupation', 'อาชีพ'],
  occupationOther: specify,
  businessType: ['Business Types', 'ประเภทธุรกิจ'],
  businessOther: specify,
  position: ['Position', 'ตำแหน่งงาน'],
  monthlyIncome: ['Monthly Income', 'รายได้ต่อเดือน'],
  sourceOfIncome: ['Source of Income', 'แหล่งที่มาของรายได้'],
  sourceOfIncomeOther: specify,
  sourceOfFund: ['Source of Fund', 'ประเทศของแหล่งที่มารายได้/เงินทุน'],
  asset_value: ['Asset Value', 'มูลค่าทรัพย์สิน'],
  purpose_of_investment: ['Investment Objective', 'วัตถุประสงค์การลงทุน'],
  purposeOther: specify,
});

const missing = textTable<OccupationField>({
  occupation: ['Please select the occupation', 'โปรดเลือกอาชีพ'],
  occupationOther: ['Please specify the occupation', 'โปรดกรอกอาชีพ'],
  businessType: ['Please select the business type', 'โปรดเลือกประเภทธุรกิจ'],
  businessOther: ['Please specify the occupation Type', 'โปรดกรอกประเภทธุรกิจ'],
  position: ['Please fill in the job position', 'กรุณากรอกตำแหน่งงาน'],
  monthlyIncome: ['Please select the monthly income', 'โปรดเลือกรายได้ต่อเดือน'],
  sourceOfIncome: ['Please select the source of income', 'โปรดเลือกแหล่งที่มาของรายได้'],
  sourceOfIncomeOther: ['Please specify the income source', 'โปรดกรอกแหล่งที่มารายได้'],
  sourceOfFund: ['Please select the country of your funds', 'โปรดเลือกประเทศของแหล่งที่มารายได้/เงินทุน'],
  asset_value: ['Please fill in the asset value', 'กรุณากรอกมูลค่าทรัพย์สิน'],
  purpose_of_investment: ['Please select the investment objective', 'โปรดเลือกวัตถุประสงค์การลงทุน'],
  purposeOther: ['Please specify the purpose of investment', 'โปรดระบุวัตถุประสงค์การลงทุน'],
});

export const investmentObjectives = textTable({
  401: ['For Investment', 'เพื่อการลงทุน'],
  402: ['Retirement Investment', 'เพื่อการเกษียณ'],
  403: ['For Tax Benefits', 'เพื่อสิทธิประโยชน์ทางภาษี'],
  404: ['Other (Please specify)', 'อื่นๆ(โปรดระบุ)'],
});

const texts = textTable({
  occupation: ['Occupation & Income', 'อาชีพและรายได้'],
  workplace: ['Workplace', 'สถานที่ทำงาน'],
});

/** What somebody lives on, and where they work. */
export interface Work {
  occupation: Occupation;
  companyName: string;
  workplace: Address;
}

/** What somebody has chosen, as far as the lists still have it. */
const offeredIn = (lists: ReferenceState, occupation: Occupation) =>
  withoutGone(occupation, {
    occupation: lists.occupations,
    monthlyIncome: lists.monthlyIncomes,
    sourceOfIncome: lists.incomeSources,
    sourceOfFund: lists.countries,
  });

/** What to say of it as long as it isn't complete. */
export function workComplaint({ occupation, workplace }: Work, lists: ReferenceState) {
  const field = missingField(offeredIn(lists, occupation));
  return field ? missing[field] : hasWorkplace(occupation) ? addressComplaint(workplace) : undefined;
}

/** The same of an occupation that the company has: what it leaves out there, it may leave out here. */
export function occupationComplaint(occupation: Occupation) {
  const field = missingField({ ...occupation, position: '-' }, ['occupation', 'businessType']);
  return field && missing[field];
}

/** A changed sum without the commas that stood between its thousands before: a comma that was typed may mean satang. */
function withoutThousands(text: string, before: string) {
  let start = 0;
  while (start < text.length && text[start] === before[start]) start++;
  let end = text.length;
  const shift = before.length - text.length;
  while (end > start && end + shift > start && text[end - 1] === before[end + shift - 1]) end--;
  return text.slice(0, start).replaceAll(',', '') + text.slice(start, end) + text.slice(end).replaceAll(',', '');
}

/** A sum in baht, read like the amount of an order. Its thousands stand apart once the field is left. */
function SumField({ value = '', onChangeText, onBlur, ...rest }: TextFieldProps) {
  const [typed, setTyped] = useState<string>();
  return (
    <TextField
      {...rest}
      inputMode="decimal"
      maxLength={20}
      value={typed ?? value}
      onChangeText={(next) => {
        const text = typed === undefined ? withoutThousands(next, value) : next;
        setTyped(text);
        const sum = readAmount(text, Number.MAX_SAFE_INTEGER);
        onChangeText?.(sum === undefined ? '' : normalizeThousands(String(sum)));
      }}
      onBlur={(event) => {
        if (value) setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}

interface Props {
  work: Work;
  onChange: (change: (before: Work) => Work) => void;
  /** The workplace is told elsewhere. */
  alone?: boolean;
  /** Offers only countries that people may have to do with. */
  screened?: boolean;
  /** Something was chosen: `value` is its place in the list, or its code. Or words were left: it tells whether they are valid. */
  onLeave?: (field: OccupationField | 'companyName' | AddressPart, value: unknown) => void;
}

export function OccupationForm({ work, onChange, alone, screened, onLeave }: Props) {
  const t = useText();
  const { occupation: values, companyName, workplace } = work;
  const [left, setLeft] = useState<Partial<Record<OccupationField, true>>>({});
  const hasPressed = useAsked();
  const offered = offeredIn(
    useAppSelector(({ editReducer }) => editReducer),
    values,
  );
  /** What a field lacks, once it was left, or all were asked for. */
  const wrong = (field: OccupationField) => {
    const value = offered[field];
    const isEmpty = !(typeof value === 'string' ? value.trim() : value);
    return (left[field] || hasPressed) && isEmpty ? t(missing[field]) : undefined;
  };
  const lists = {
    occupation: useList('occupations', requestOccupations),
    businessType: useNamedList(profilePaths.getBusinessTypesData),
    monthlyIncome: useList('monthlyIncomes', requestMonthlyIncomes),
    sourceOfIncome: useList('incomeSources', requestIncomeSources),
    sourceOfFund: useCountries(screened, values.sourceOfFund),
  };
  const change = (part: Partial<Occupation>) =>
    onChange((before) => ({ ...before, occupation: { ...before.occupation, ...part } }));

  const choice = (field: keyof typeof lists, search?: boolean) => (
    <DropDownField
      label={t(occupationLabels[field])}
      required
      onBlue
      search={search}
      error={wrong(field)}
      {...lists[field]}
      value={values[field]}
      onChange={(entry) => {
        change({ [field]: entry });
        onLeave?.(field, lists[field].items.findIndex(({ code }) => code === entry.code) + 1);
      }}
    />
  );
  const words = (
    field: 'occupationOther' | 'businessOther' | 'position' | 'sourceOfIncomeOther' | 'asset_value' | 'purposeOther',
    Field: ComponentType<TextFieldProps> = TextField,
  ) =>
    isAsked(values, field) && (
      <Field
        label={t(occupationLabels[field])}
        required
        onBlue
        maxLength={100}
        error={wrong(field)}
        value={values[field]}
        onChangeText={(text) => change({ [field]: text })}
        onBlur={() => {
          setLeft((before) => ({ ...before, [field]: true }));
          onLeave?.(field, !!values[field].trim());
        }}
      />
    );
  const purpose = values.purpose_of_investment;
  return (
    <>
      <FieldGroup title={t(texts.occupation)}>
        <View style={styles.fields}>
          {choice('occupation')}
          {words('occupationOther')}
          {choice('businessType')}
          {words('businessOther')}
          {words('position')}
          {choice('monthlyIncome')}
          {choice('sourceOfIncome')}
          {words('sourceOfIncomeOther')}
          {choice('sourceOfFund', true)}
          {words('asset_value', SumField)}
          <DropDownField
            label={t(occupationLabels.purpose_of_investment)}
            required
            onBlue
            error={wrong('purpose_of_investment')}
            items={Object.entries(investmentObjectives).map(([code, words]) => ({ code, value: t(words) }))}
            value={purpose && { code: purpose.value, value: purpose.label }}
            onChange={({ code = '', value }) => {
              change({ purpose_of_investment: { value: code, label: value } });
              onLeave?.('purpose_of_investment', code);
            }}
          />
          {words('purposeOther')}
        </View>
      </FieldGroup>
      {!alone && hasWorkplace(values) && (
        <WorkplaceFields
          title={texts.workplace}
          name={companyName}
          onName={(text) => onChange((before) => ({ ...before, companyName: text }))}
          address={workplace}
          onAddress={(part) => onChange((before) => ({ ...before, workplace: { ...before.workplace, ...part } }))}
          onLeave={onLeave}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(8) } });
