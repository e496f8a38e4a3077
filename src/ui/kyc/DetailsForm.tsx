import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type ApplicantDetails,
  type DetailField,
  detailComplaints,
  hasOwnTitle,
  otherTitle,
  titles,
} from '@/shared/applicantDetails';
import { formatFromIso, formatToIso } from '@/shared/dates';
import { type DropDownItem, withoutGone } from '@/shared/fieldDefinition';
import { localNumber } from '@/shared/mobileNumber';
import { normalizeApostrophes, normalizeLazerCode, normalizeNumber } from '@/shared/normalizers';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { requestCountries, requestGenders, requestMaritalStatus } from '@/store/slices/reference';
import { AppText } from '../AppText';
import { Checkbox } from '../Checkbox';
import { DateField } from '../DateField';
import { DropDownField } from '../DropDownField';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { useAsked } from './asked';
import { useList } from './useList';

export const detailLabels = textTable({
  valueTitle: ['Title', 'คำนำหน้าชื่อ'],
  titleNameThOther: ['Please specify', 'โปรดระบุ'],
  firstNameTh: ['Name in Thai', 'ชื่อภาษาไทย'],
  lastNameTh: ['Surname in Thai', 'นามสกุลภาษาไทย'],
  firstName: ['Name in English', 'ชื่อภาษาอังกฤษ'],
  lastName: ['Surname in English', 'นามสกุลภาษาอังกฤษ'],
  numberId: ['ID Card', 'เลขบัตรประชาชน'],
  passport: ['Passport No.', 'เลขหนังสือเดินทาง'],
  issuingCountry: ['Issuing Country', 'ประเทศที่ออกบัตร'],
  nationality: ['Nationality', 'สัญชาติ'],
  lazerCode: ['Laser Code', 'เลขหลังบัตรประชาชน 12 หลัก'],
  birthday: ['Date of Birth', 'วันเกิด'],
  expireDate: ['Expire Date', 'วันหมดอายุ'],
  lifetime: ['Lifetime card', 'บัตรตลอดชีพ'],
  gender: ['Gender', 'เพศ'],
  phone: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  email: ['Email', 'อีเมล'],
  marital: ['Marital Status', 'สถานภาพ'],
  maritalStatus: ['Please select your marital status', 'โปรดเลือกสถานภาพของท่าน'],
});

interface Props {
  details: ApplicantDetails;
  onChange: (change: Partial<ApplicantDetails>) => void;
  /** Comes with a passport in place of a Thai card. */
  isForeigner: boolean;
  /** Nobody has looked at the card: the code on its back can't be left out, and the nationality is asked for. */
  tellsAll?: boolean;
  email: string;
  nationalities: { items: readonly DropDownItem[]; busy?: boolean; retry?: () => void; says?: string };
  /** The number takes codes already. */
  hasFixedPhone: boolean;
  /** What has to be known of the number that stands there. */
  phoneNote?: string;
  /** Whoever verified the identity doesn't say, and the title doesn't either. */
  asksGender: boolean;
  /** Fields that were filled in by others are checked at once. */
  known?: readonly DetailField[];
  /** The application is in: what was compared with other records shows, and stays as it is. */
  corrects?: boolean;
  onFocus?: (field: DetailField) => void;
  onChoose?: (field: DetailField, value: unknown) => void;
}

/** Whoever opens an account, in the groups of their card. */
export function DetailsForm(props: Props) {
  const {
    details,
    onChange,
    isForeigner,
    tellsAll = false,
    email,
    nationalities,
    hasFixedPhone,
    phoneNote,
    asksGender,
    known = [],
    corrects,
  } = props;
  const { onFocus, onChoose } = props;
  const t = useText();
  const [left, setLeft] = useState<Partial<Record<DetailField, boolean>>>({});
  /** Whoever ticks by mistake that their card never expires finds its date again. */
  const dateBefore = useRef('');
  const isAsked = useAsked();
  const countries = useList('countries', requestCountries);
  const marital = useList('maritalStatuses', requestMaritalStatus);
  const genders = useList('genders', requestGenders);
  const [ranges] = useState(() => {
    const now = new Date();
    const yearsAgo = (years: number) => new Date(now.getFullYear() - years, now.getMonth(), now.getDate());
    return {
      birthday: { minimumDate: yearsAgo(100), maximumDate: yearsAgo(20) },
      // The years to come stand in sight.
      expireDate: { minimumDate: yearsAgo(10) },
    };
  });
  const complaints = detailComplaints(
    withoutGone(details, { maritalStatus: marital.items }),
    isForeigner,
    tellsAll || corrects,
  );
  const wrong = (field: DetailField) => {
    const words = complaints[field];
    return words && (isAsked || (left[field] ?? known.includes(field))) ? t(words) : undefined;
  };
  const mark = (field: DetailField, hasLeft: boolean) => setLeft((before) => ({ ...before, [field]: hasLeft }));

  const field = (name: keyof typeof detailLabels & DetailField) => ({
    label: t(detailLabels[name]),
    required: true,
    onBlue: true,
    error: wrong(name),
  });
  const typed = (name: keyof typeof detailLabels & DetailField) => ({
    ...field(name),
    value: details[name] as string,
    onChangeText: (value: string) => onChange({ [name]: normalizeApostrophes(value) }),
    onFocus() {
      mark(name, false);
      onFocus?.(name);
    },
    onBlur: () => mark(name, true),
  });
  const chosen = (name: 'maritalStatus' | 'issuingCountry' | 'nationality' | 'gender') => ({
    ...field(name),
    value: details[name],
    onChange(entry: { value: string }) {
      onChange({ [name]: entry });
      onChoose?.(name, entry);
    },
  });
  const dated = (name: 'birthday' | 'expireDate') => ({
    ...field(name),
    value: formatFromIso(details[name]).replace(/^0/, ''),
    onChange(day: string) {
      onChange({ [name]: formatToIso(day) });
      mark(name, true);
      onChoose?.(name, day);
    },
  });
  const fixed = corrects && { disabled: true, error: undefined };
  const hasLifetimeCard = details.expiryFlag === 'Y';
  return (
    <>
      <View style={styles.group}>
        <DropDownField
          {...field('valueTitle')}
          items={titles.map(({ code, name }) => ({ code, name: t(name) }))}
          value={{ code: details.valueTitle, value: details.valueTitle && t(otherTitle.name) }}
          onChange={({ code = '' }) => {
            onChange({ valueTitle: code, titleNameThOther: '' });
            onChoose?.('valueTitle', code);
          }}
        />
        {hasOwnTitle(details) && <TextField {...typed('titleNameThOther')} maxLength={30} />}
        {!isForeigner && (
          <>
            <TextField {...typed('firstNameTh')} {...fixed} maxLength={60} />
            <TextField {...typed('lastNameTh')} {...fixed} maxLength={60} />
          </>
        )}
      </View>
      <View style={styles.group}>
        <TextField {...typed('firstName')} maxLength={60} autoCapitalize="words" />
        <TextField {...typed('lastName')} maxLength={60} autoCapitalize="words" />
      </View>
      <View style={styles.group}>
        {isForeigner ? (
          <>
            <TextField
              {...typed('numberId')}
              label={t(detailLabels.passport)}
              maxLength={20}
              autoCapitalize="characters"
              onChangeText={(text) => onChange({ numberId: text.replace(/\s/g, '') })}
            />
            {!corrects && <DropDownField {...chosen('issuingCountry')} {...countries} search />}
          </>
        ) : (
          <>
            <TextField
              {...typed('numberId')}
              {...fixed}
              inputMode="numeric"
              maxLength={17}
              onChangeText={(text) => onChange({ numberId: normalizeNumber(text).slice(0, 13) })}
            />
            <TextField
              {...typed('lazerCode')}
              {...fixed}
              required={tellsAll}
              maxLength={14}
              autoCapitalize="characters"
              value={normalizeLazerCode(details.lazerCode)}
              onChangeText={(text) => onChange({ lazerCode: normalizeLazerCode(text, details.lazerCode) })}
            />
          </>
        )}
        {(isForeigner || corrects || tellsAll) && (
          <DropDownField {...chosen('nationality')} {...nationalities} search />
        )}
        <DateField {...dated('birthday')} {...ranges.birthday} {...fixed} />
        <DateField {...dated('expireDate')} {...ranges.expireDate} disabled={hasLifetimeCard} />
        {!isForeigner && !corrects && (
          <Checkbox
            onBlue
            checked={hasLifetimeCard}
            onChange={(isTicked) => {
              if (isTicked) dateBefore.current = details.expireDate;
              onChange({ expiryFlag: isTicked ? 'Y' : 'N', expireDate: isTicked ? '' : dateBefore.current });
              mark('expireDate', false);
              onChoose?.('expiryFlag', isTicked);
            }}
          >
            {t(detailLabels.lifetime)}
          </Checkbox>
        )}
        {asksGender && hasOwnTitle(details) && <DropDownField {...chosen('gender')} {...genders} />}
      </View>
      <View style={styles.group}>
        <TextField
          {...typed('phone')}
          disabled={hasFixedPhone}
          {...fixed}
          inputMode="numeric"
          // Room for one that is pasted with the code of the country.
          maxLength={20}
          onChangeText={(text) => onChange({ phone: localNumber(text).slice(0, 10) })}
        />
        {phoneNote && (
          <AppText type="t14" role="status" style={styles.title}>
            {phoneNote}
          </AppText>
        )}
        <TextField label={t(detailLabels.email)} onBlue disabled value={email} />
      </View>
      <View style={styles.group}>
        <AppText type="b16" role="heading" style={styles.title}>
          {t(detailLabels.marital)}
        </AppText>
        <DropDownField {...chosen('maritalStatus')} {...marital} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  group: { gap: size(8), marginBottom: size(24) },
  title: { color: tone.white },
});
