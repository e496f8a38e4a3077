/*
 * Shows the countries where the customer pays taxes and lets them add, edit or delete one before
 * confirming. The record on show is the changed one if there is one, else the one that was
 * fetched. Adding and editing push the country page with the whole record, which comes back as
 * `body`; deleting and ticking the declaration change it in local state. Nothing is stored here:
 * confirming passes the record on to the next page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { ownTaxRecord } from '@/services/account-opening/taxResidences';
import { residencesIn, type TaxRecord, type TaxResidence, withoutResidence } from '@/shared/taxRecord';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { requestCountries } from '@/store/slices/reference';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { Icon, type IconName } from '@/ui/Icon';
import { NextStep } from '@/ui/kyc/KycStep';
import { useList } from '@/ui/kyc/useList';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { Declaration, isApplication, TaxPage, taxTexts, useTaxAccount } from './TaxPage';

const texts = textTable({
  lead: [
    'Please specify the countries in which\nyou hold tax residency and ensure the\ninformation is accurate.',
    'โปรดระบุข้อมูลประเทศของถิ่นที่อยู่ทางภาษีและ\nเลขประจําตัวผู้เสียภาษีในประเทศนั้นและ\nตรวจสอบข้อมูลให้ถูกต้อง',
  ],
  number: ['Tax Identification Number (TIN)', 'เลขประจำตัวผู้เสียภาษี'],
  edit: ['Edit', 'แก้ไข'],
  remove: ['Delete', 'ลบ'],
  add: ['+ Add more', '+ เพิ่ม'],
  declaration: ['I have tax residence in countries other\nthan the U.S.', 'ฉันมีถิ่นที่อยู่ทางภาษีในประเทศนอกจากสหรัฐ\nอเมริกา'],
  nothingNew: [
    'Nothing has changed yet. Add, edit or delete a country first.',
    'ยังไม่มีการเปลี่ยนแปลง กรุณาเพิ่ม แก้ไข หรือลบประเทศก่อน',
  ],
  removeTitle: ['Delete information', 'ลบข้อมูล'],
  removeText: ['Are you sure you want to delete \nthis information?', 'คุณแน่ใจหรือไม่ว่าต้องการลบข้อมูลนี้'],
});

interface RowProps {
  country: string;
  number: string;
  onEdit?: () => void;
  onRemove?: () => void;
}

function ResidenceRow({ country, number, onEdit, onRemove }: RowProps) {
  const t = useText();
  // Yields undefined without a handler, which renders nothing. The label names the country, as in
  // 'Edit Japan', so the controls of several rows can be told apart.
  const control = (icon: IconName, label: string, onPress?: () => void) =>
    onPress && (
      <TapArea label={`${label} ${country}`} hitSlop={size(12)} onPress={onPress}>
        <Icon name={icon} size={size(24)} color={tone.white} />
      </TapArea>
    );
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <AppText type="t14" style={styles.label}>
          {t(taxTexts.country)}
        </AppText>
        {control('edit', t(texts.edit), onEdit)}
        {control('bin', t(texts.remove), onRemove)}
      </View>
      <AppText type="b18" style={styles.words}>
        {country}
      </AppText>
      <AppText type="t14" style={[styles.words, styles.second]}>
        {t(texts.number)}
      </AppText>
      <AppText type="b18" style={styles.words}>
        {number || '-'}
      </AppText>
    </View>
  );
}

interface Params {
  /** "open_mf": it belongs to an application. */
  message: string;
  /** A record that was changed on the next page. */
  body: TaxRecord;
  /** A record that is only looked at: there is nothing to confirm before something has changed. */
  setting: boolean;
}

/** Where the customer pays taxes. The first country is the main one. */
export default function CrsFormList({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  // `body` gets no default: undefined is what says that nothing has been changed yet.
  const { message, body, setting } = params;
  const account = useTaxAccount(message);
  const countries = useList('countries', requestCountries);
  // A record brought along makes fetching one needless.
  const question = useAnswer('taxes', async () => body ?? ownTaxRecord(account));
  const [changed, setChanged] = useState(body);
  const [leaving, setLeaving] = useState<number>();
  // The initial state counts for the first render alone, so a record that arrives in the params
  // later has to be taken over here.
  useEffect(() => {
    if (body) setChanged(body);
  }, [body]);

  // The customer's own changes come first. The empty object covers the time before an answer and
  // counts as not declared.
  const record = changed ?? question.answer ?? {};
  // A change lifts the lock even if it is undone later, as `changed` is not compared with the
  // answer.
  const isLocked = setting === true && !changed;
  const isDeclared = record.CRS_US_Flag === 'Y';
  const missing = isLocked ? texts.nothingNew : isDeclared ? undefined : taxTexts.declareFirst;
  // Gives an empty name until the list of countries has loaded.
  const nameOf = (abbr: string) => countries.items.find((country) => country.abbr === abbr)?.name ?? '';
  // `index` counts within this very record, so the two have to travel together: the country page
  // puts the edited residence back at that place.
  const edit = (item: TaxResidence, index: number) =>
    push('crsFormCountry', { message, action: 'EDIT', body: record, item, index });
  // The result goes into `changed`, so a deletion counts as a change and lifts the lock. `leaving`
  // is compared with undefined because it is an index, and 0 would be falsy.
  const remove = () => {
    if (leaving !== undefined) setChanged(withoutResidence(record, leaving));
    setLeaving(undefined);
  };
  return (
    <TaxPage
      {...question}
      message={message}
      lead={t(texts.lead)}
      onLeave={() => (isApplication(message) ? go('Poll', { message: 'go back', type: '' }) : go('PrivacyPolicy'))}
    >
      {residencesIn(record).map((residence, index) => {
        // The first country can't be deleted, and if it is TH it can't be edited either. So TH in
        // first place has no icons, JP in first place has the one for editing, and TH in second
        // place has both.
        const isFixed = index === 0 && residence.CRS_Tax_Country === 'TH';
        return (
          <ResidenceRow
            key={residence.CRS_Tax_Country + residence.CRS_TIN}
            country={nameOf(residence.CRS_Tax_Country)}
            number={residence.CRS_TIN}
            onEdit={isFixed ? undefined : () => edit(residence, index)}
            onRemove={index === 0 ? undefined : () => setLeaving(index)}
          />
        );
      })}
      <PrimaryButton
        kind="clear"
        content={t(texts.add)}
        onPress={() => push('crsFormCountry', { message, action: 'ADD', body: record })}
        style={styles.add}
      />
      <Declaration
        isTicked={isDeclared}
        onChange={(isTicked) => setChanged({ ...record, CRS_US_Flag: isTicked ? 'Y' : 'N' })}
        missing={isLocked ? texts.nothingNew : undefined}
      >
        {t(texts.declaration)}
      </Declaration>
      <NextStep
        content={taxTexts.confirm}
        missing={missing}
        onPress={() => go('crsCondition', { message, body: record })}
      />
      <Dialog
        visible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        title={t(texts.removeTitle)}
        text={t(texts.removeText)}
        actions={
          <>
            <PrimaryButton content={t(taxTexts.confirm)} onPress={remove} />
            <PrimaryButton kind="outline" content={t(taxTexts.cancel)} onPress={() => setLeaving(undefined)} />
          </>
        }
      />
    </TaxPage>
  );
}

/**
 * The label takes the free width, which puts the icons at the end of the row.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: size(16), borderTopWidth: 1, borderTopColor: 'rgba(255,255,255,0.4)' },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(24) },
  label: { flex: 1, color: tone.white },
  words: { color: tone.white },
  second: { marginTop: size(16) },
  add: { marginTop: size(8) },
});
