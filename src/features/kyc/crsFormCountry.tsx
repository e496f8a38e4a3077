/*
 * Lets the customer enter or change one tax residence and hands the whole tax record, with that
 * residence in it, to the list page. The record arrives in the route params and leaves through
 * them again, so saving here means navigating, not storing. Three cases share the page: the first
 * residence (no `action`), a further one ('ADD') and a change of the one at `index` ('EDIT').
 * Input is collected in `entry`, where `change` merges it, and `lackingIn` and the declaration
 * decide what still holds `save` back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storedRecord } from '@/services/account-opening/onboardingStorage';
import { countryOfNationality, knownPerson } from '@/services/account-opening/taxResidences';
import { chosenIn, type Entry } from '@/shared/fieldDefinition';
import { freshTaxRecord, residencesIn, type TaxRecord, type TaxResidence, withResidence } from '@/shared/taxRecord';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { requestCountries } from '@/store/slices/reference';
import { AppText } from '@/ui/AppText';
import { DropDownField } from '@/ui/DropDownField';
import { FieldGroup } from '@/ui/kyc/FieldGroup';
import { NextStep } from '@/ui/kyc/KycStep';
import { useList } from '@/ui/kyc/useList';
import { Radio } from '@/ui/Radio';
import { TextField } from '@/ui/TextField';
import { tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { Declaration, isApplication, TaxPage, taxTexts } from './TaxPage';
import {
  entryOf,
  isComplete,
  isTaxNumber,
  noEntry,
  noNumberReasons,
  reasons,
  residenceOf,
  type TaxEntry,
  withoutBlanks,
} from './taxEntry';

const texts = textTable({
  heading: ['Tax identification Number (TIN)', 'เลขประจำตัวผู้เสียภาษี'],
  hasNumber: ['Fill in Tax Identification Number', 'กรอกเลขประจำตัวผู้เสียภาษี'],
  hasNone: ['If no TIN available, please select reason\u200b', 'กรณีที่ไม่มีเลขประจำตัวผู้เสียภาษี\nกรุณาเลือกเหตุผล'],
  number: ['Tax Identification Number', 'เลขประจำตัวผู้เสียภาษี'],
  reasons: ['Specify reason', 'ระบุเหตุผล'],
  explanation: ['State Reason', 'ระบุเหตุผล'],
  wrongNumber: ['Please enter the Tax Identification Number correctly.', 'กรุณากรอกเลขประจำตัวผู้เสียภาษีให้ถูกต้อง'],
  noExplanation: ['Please state reason.', 'กรุณาระบุเหตุผล'],
  declaration: ['I have tax residence in countries other\nthan the U.S.', 'ฉันมีถิ่นที่อยู่ทางภาษีในประเทศนอกจาก\nสหรัฐอเมริกา'],
  save: ['Save', 'บันทึก'],
  noCountry: ['Please select the country', 'กรุณาเลือกประเทศ'],
  noNumber: [
    'Please fill in your tax number, or the reason why you have none',
    'กรุณากรอกเลขประจำตัวผู้เสียภาษี หรือเลือกเหตุผลที่ไม่มี',
  ],
});
/**
 * Looked up by the value of each reason, so a reason added to `reasons` needs its entry here as
 * well.
 */
const hints = textTable({
  1: ['', ''],
  2: ['Please explain why you are unable to\nobtain a TIN.', 'โปรดอธิบายเหตุผลที่ท่านไม่สามารถขอหมายเลข\nประจำตัวผู้เสียภาษีได้'],
  3: [
    'Only select this reason only if the domestic\nlaw of the relevant jurisdiction does not\nrequire the collection of TIN issued by such jurisdiction.',
    'เลือกเหตุผลนี้เฉพาะในกรณีที่กฎหมายภายใน\nประเทศนั้นไม่ได้บังคับจัดเก็บเลขประจําตัวผู้เสียภาษี',
  ],
});

/**
 * Picks the message by how far the customer has got. A number that was typed but doesn't pass is
 * wrong; with `hasNumber` false and reason 2 but a blank explanation, the explanation is asked
 * for; with `hasNumber` still undefined, the general message remains. The caller asks for the
 * country before it comes here.
 */
function lackingIn(entry: TaxEntry) {
  if (isComplete(entry)) return undefined;
  if (entry.hasNumber && entry.number.trim()) return texts.wrongNumber;
  return entry.hasNumber === false && entry.reason ? texts.noExplanation : texts.noNumber;
}

/** Cannot be chosen here. */
const excluded = ['US', 'MA', 'CR', 'IR', 'KR', 'SY', 'CB'];

interface Params {
  /** "open_mf": it belongs to an application. */
  message: string;
  /** Without one it is the first residence of somebody from abroad. */
  action: 'ADD' | 'EDIT';
  body: TaxRecord;
  item: TaxResidence;
  /**
   * Place of `item` among the residences of `body`, counted from 0, the main country. It is used
   * with 'EDIT' alone.
   */
  index: number;
}

/** The country of the first residence: null where the customer has to say. Undefined when the service doesn't answer. */
async function firstCountry(message?: string) {
  // In an application the country is read from the record stored under the customer's id, and the
  // person isn't looked up. Nothing stored becomes null, which leaves the choice to the customer.
  if (isApplication(message)) {
    return (await storedRecord<Entry>(`${store.getState().auth.id}_issuingCountry`)) ?? null;
  }
  const person = await knownPerson();
  const code = person && (await countryOfNationality(person.nationalityCode));
  // A code is wrapped to look like the stored entry. Null and undefined pass through unchanged,
  // because the caller tells them apart.
  return typeof code === 'string' ? { code } : code;
}

/** One country in which the customer pays taxes, and their number there. */
export default function CrsFormCountry({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const { message, action, body = freshTaxRecord(), item, index } = params;
  const isFirst = !action;
  const isMain = action === 'EDIT' && index === 0;
  const countries = useList('countries', requestCountries);
  // Looked up for the first residence, and in an application for the main one too; otherwise the
  // country is null at once. The wrapping object keeps an unknown country, { country: null },
  // apart from an undefined answer.
  const question = useAnswer('country', async () => {
    const country = isFirst || (isMain && isApplication(message)) ? await firstCountry(message) : null;
    return country === undefined ? undefined : { country };
  });
  const [entry, setEntry] = useState(() => (item ? entryOf(item, t) : noEntry));
  // Which fields have been left. Their errors wait for that, and focus takes them away again.
  const [left, setLeft] = useState<{ number?: boolean; explanation?: boolean }>({});
  const [isDeclared, setDeclared] = useState(false);

  // Undefined until both the list and the answer have arrived. When the main country is edited, it
  // is compared and not written into the entry.
  const known = chosenIn(countries.items, question.answer?.country)?.abbr;
  useEffect(() => {
    // Builds on the previous entry, so that what was typed while the answer was under way isn't
    // lost.
    if (known && isFirst) setEntry((before) => ({ ...before, country: known }));
  }, [known, isFirst]);
  // The main country stays, unless the passport turns out to be from another one.
  const isFixed = isFirst ? !!known : isMain && (!known || known === item?.CRS_Tax_Country);
  const country = countries.items.find(({ abbr }) => abbr === entry.country);
  const isTaken = (abbr = '') => residencesIn(body).some((each) => each.CRS_Tax_Country === abbr);

  // The inputs report here. It builds on the entry of the current render, so fields that change
  // together have to go into one call, as reason and explanation do: a second call in the same
  // handler would overwrite the first. An entry that becomes incomplete, such as by emptying the
  // number, loses its declaration.
  const change = (part: Partial<TaxEntry>) => {
    const next = { ...entry, ...part };
    setEntry(next);
    if (!isComplete(next)) setDeclared(false);
  };
  const save = () => {
    // A first residence is saved after the declaration was ticked, and the list page reads that
    // from this flag.
    const record = isFirst ? { ...body, CRS_US_Flag: 'Y' } : body;
    const place = action === 'EDIT' ? index : undefined;
    go('crsFormList', { message, body: withResidence(record, residenceOf(entry, t), place) });
  };

  const number = (
    <TextField
      label={t(texts.number)}
      required
      onBlue
      autoCapitalize="characters"
      autoCorrect={false}
      value={entry.number}
      error={left.number && !isTaxNumber(entry.number) ? t(texts.wrongNumber) : undefined}
      onChangeText={(text) => change({ number: text })}
      onFocus={() => setLeft({ ...left, number: false })}
      onBlur={() => {
        change({ number: withoutBlanks(entry.number) });
        setLeft({ ...left, number: true });
      }}
    />
  );
  const explanation = (
    <TextField
      label={t(texts.explanation)}
      required
      onBlue
      value={entry.explanation}
      error={left.explanation && !entry.explanation.trim() ? t(texts.noExplanation) : undefined}
      onChangeText={(text) => change({ explanation: text })}
      onFocus={() => setLeft({ ...left, explanation: false })}
      onBlur={() => {
        change({ explanation: entry.explanation.trim() });
        setLeft({ ...left, explanation: true });
      }}
    />
  );
  // Shown with `hasNumber` false. Reason 2 alone opens the explanation, and a change of reason
  // empties it, so a text typed for reason 2 doesn't travel along with reason 3.
  const why = (
    <>
      <AppText type="b16" role="heading" style={styles.white}>
        {t(texts.reasons)}
      </AppText>
      <Radio
        onBlue
        label={t(texts.reasons)}
        options={reasons.map((value) => ({
          value,
          label: t(noNumberReasons[value]),
          hint: t(hints[value]),
          more: value === 2 && explanation,
        }))}
        value={entry.reason}
        onChange={(reason) => change({ reason, explanation: '' })}
      />
    </>
  );
  const lacking = country ? lackingIn(entry) : texts.noCountry;
  // The declaration is asked for last: with a wrong number the button names the number, and with a
  // complete but undeclared first residence it names the declaration.
  const missing = lacking ?? (isFirst && !isDeclared ? taxTexts.declareFirst : undefined);
  return (
    <TaxPage {...question} message={message} onLeave={back}>
      <FieldGroup title={t(taxTexts.country)}>
        <DropDownField
          {...countries}
          label={t(taxTexts.country)}
          required
          onBlue
          search
          disabled={!!country && isFixed}
          items={countries.items.filter(({ abbr = '' }) => !excluded.includes(abbr) && !isTaken(abbr))}
          value={country && { code: country.code, value: country.name }}
          onChange={({ abbr = '' }) => change({ country: abbr })}
        />
      </FieldGroup>
      <FieldGroup title={t(texts.heading)}>
        <Radio
          onBlue
          label={t(texts.heading)}
          options={[
            { value: 'number', label: t(texts.hasNumber), more: number },
            { value: 'none', label: t(texts.hasNone) },
          ]}
          value={entry.hasNumber === undefined ? undefined : entry.hasNumber ? 'number' : 'none'}
          onChange={(way) => change({ hasNumber: way === 'number' })}
        />
        {entry.hasNumber === false && why}
      </FieldGroup>
      {isFirst && (
        <Declaration isTicked={isDeclared} onChange={setDeclared} missing={lacking}>
          {t(texts.declaration)}
        </Declaration>
      )}
      <NextStep content={texts.save} missing={missing} onPress={save} />
    </TaxPage>
  );
}

const styles = StyleSheet.create({ white: { color: tone.white } });
