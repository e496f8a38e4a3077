/*
 * Shows the input fields empty, filled, failing and disabled, and then a form built from field
 * definitions. Samples to type in get their value from a small state holder around them, while the
 * others have values and errors written out as props. Countries are requested once through the
 * store, and the one result serves both the single drop-down and the form. The form works the
 * other way round from the samples: submitting dispatches an action with the form's name, and the
 * values come back through the form's own callback.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatFromIso, formatToIso } from '@/shared/dates';
import type { Entry, FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { onboardingFields } from '@/shared/onboardingFields';
import { signUpTexts } from '@/shared/texts/signUp';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { submitForm } from '@/store/slices/form';
import { requestCountries } from '@/store/slices/reference';
import { AmountField } from '@/ui/AmountField';
import { Card } from '@/ui/Card';
import { DateField } from '@/ui/DateField';
import { DropDownField } from '@/ui/DropDownField';
import { DropDownInput } from '@/ui/forms/DropDownInput';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { InputPassword, TextFieldInput } from '@/ui/forms/TextFieldInput';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Facts } from '@/ui/Row';
import { SearchField } from '@/ui/SearchField';
import { Slider } from '@/ui/Slider';
import { PasswordField, TextField } from '@/ui/TextField';
import { size } from '@/ui/theme';
import { OnBlue, Part } from '../Part';

const texts = textTable({
  email: ['Email', 'อีเมล'],
  password: ['Password', 'รหัสผ่าน'],
  wrongPassword: ['Please enter your password correctly.', 'กรุณากรอกรหัสผ่านให้ถูกต้อง'],
  bank: ['Bank Name', 'ธนาคาร'],
  choose: ['Please choose', 'กรุณาเลือกธนาคาร'],
  country: ['Country', 'ประเทศ'],
  birth: ['Date of Birth', 'วันเกิด'],
  fund: ['Fund name or code', 'ชื่อหรือรหัสกองทุน'],
  nothing: ['No Result Found', 'ไม่พบผลการค้นหา'],
  amount: ['Amount', 'จำนวน'],
  baht: ['THB', 'บาท'],
  age: ['Age', 'อายุ'],
  least: ['*Minimum purchase amount 1,000 THB', '*จำนวนซื้อขั้นต่ำ 1,000 บาท'],
  mobile: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  name: ['First name', 'ชื่อ'],
  mali: ['Mali', 'มะลิ'],
  status: ['Status', 'สถานภาพ'],
  single: ['Single', 'โสด'],
  married: ['Married', 'สมรส'],
  female: ['Female', 'หญิง'],
  male: ['Male', 'ชาย'],
  send: ['Save', 'บันทึก'],
});

/**
 * The code identifies a bank. The names are the same in both languages, so they need no entry in
 * texts.
 */
const banks = [
  { code: '1', name: 'VUD' },
  { code: '2', name: 'NTB' },
  { code: '3', name: 'RSB' },
];

function Ages() {
  const t = useText();
  // Moves only the first slider. The second is held at 14 with its wrong look, and its empty
  // onChange discards any movement.
  const [age, setAge] = useState(35);
  const line = { label: t(texts.age), minValue: 0, maxValue: 100, step: 1, filled: true } as const;
  return (
    <>
      <Slider {...line} value={age} onChange={setAge} />
      <Slider {...line} value={14} wrong onChange={() => {}} />
    </>
  );
}

/** Every field in all its states, and a form made of them. */
export default function Fields() {
  const t = useText();
  // signUpTexts is read by number here and in the errors below, so reordering that list would put
  // other messages under these fields.
  const required = t(signUpTexts[17]);
  // Shared by the four samples of the first part. The const assertion keeps the icon as the
  // literal 'mail', which would otherwise widen to string on its way through the spread.
  const mail = { label: t(texts.email), icon: 'mail', required: true } as const;
  // Called here and handed down, so one request feeds both users of the list. Calling the hook in
  // each of them would send a request from each.
  const countries = useCountries();
  // Holds the code and leaves the value empty, so no translated word is stored. The first and the
  // last DropDownInput both read it: a choice in the first also shows in the disabled one.
  const [marital, setMarital] = useState<Entry>({ value: '', code: 'single' });
  // The codes double as keys of texts, so each option carries its name in the current language.
  const status = {
    label: t(texts.status),
    dropDownData: (['single', 'married'] as const).map((code) => ({ code, name: t(texts[code]) })),
  };
  // The empty onChange suits the samples with a fixed date. The one to type in passes its own
  // onChange after the spread, and the later prop wins; put before the spread, it would be
  // replaced by the empty one.
  const birth = { label: t(texts.birth), onChange: () => {} };
  return (
    <>
      <Part name="TextField">
        <Typed>{(typed) => <TextField {...mail} {...typed} />}</Typed>
        <TextField {...mail} value="mali@example.com" />
        <TextField {...mail} value="mali@example" error={t(signUpTexts[16])} />
        <TextField {...mail} value="mali@example.com" disabled />
      </Part>
      <Part name="TextField" note="unit">
        <Typed>{(typed) => <TextField label={t(texts.amount)} unit={`(${t(texts.baht)})`} {...typed} />}</Typed>
        <TextField label={t(texts.amount)} unit={`(${t(texts.baht)})`} value="30,000.00" />
        <TextField label={t(texts.amount)} unit={`(${t(texts.baht)})`} value="0.50" error={t(texts.least)} />
      </Part>
      <Part name="PasswordField">
        <Typed>{(typed) => <PasswordField label={t(texts.password)} {...typed} />}</Typed>
        <PasswordField label={t(texts.password)} value="Mali2535" />
        <PasswordField label={t(texts.password)} value="Mali2535" error={t(texts.wrongPassword)} />
        <PasswordField label={t(texts.password)} value="Mali2535" disabled />
      </Part>
      <Part name="DropDownField">
        <Banks />
        <Banks value={banks[0]} />
        <Banks error={t(texts.choose)} />
        <Banks value={banks[0]} disabled />
        <Banks busy />
        <Banks placeholder={t(texts.choose)} />
        <Banks inInk value={banks[0]} />
        <Banks alone="large" />
        <Banks alone="large" value={banks[0]} />
        <Banks alone="small" value={banks[0]} />
      </Part>
      <Part name="DropDownField" note="requestCountries()">
        <Countries {...countries} />
      </Part>
      <Part name="DateField">
        <Typed>
          {({ value, onChangeText }) => <DateField {...birth} required value={value} onChange={onChangeText} />}
        </Typed>
        <DateField {...birth} required value={formatFromIso('1992-03-05')} />
        <DateField {...birth} required value={formatFromIso('2010-03-05')} error={t(signUpTexts[21])} />
        <DateField {...birth} value={formatFromIso('1992-03-05')} disabled />
      </Part>
      <Part name="SearchField">
        <Typed>{(typed) => <SearchField placeholder={t(texts.fund)} {...typed} />}</Typed>
        <SearchField placeholder={t(texts.fund)} value="GTECH" />
        <SearchField placeholder={t(texts.fund)} value="GTEHC" message={t(texts.nothing)} />
        <SearchField placeholder={t(texts.fund)} disabled />
      </Part>
      <Part name="AmountField">
        <Typed>{(typed) => <Amount {...typed} />}</Typed>
        <Amount value="5000.00" />
        <Amount value="500" wrong />
        <Amount value="5000.00" disabled />
      </Part>
      <Part name="Slider">
        <Typed>
          {({ value, onChangeText }) => (
            <>
              <Amount value={value} onChangeText={onChangeText} />
              <Slider
                label={t(texts.amount)}
                minValue={1000}
                maxValue={100_000}
                step={1000}
                onChange={(amount) => onChangeText(amount.toFixed(2))}
              />
            </>
          )}
        </Typed>
      </Part>
      <Part name="Slider" note="filled">
        <Ages />
      </Part>
      <OnBlue>
        <Part name="TextField" note="onBlue" onBlue>
          <Typed>{(typed) => <TextField label={t(texts.mobile)} icon="mobile" onBlue {...typed} />}</Typed>
          <TextField label={t(texts.mobile)} icon="mobile" onBlue value="081 234 5678" />
          <TextField label={t(texts.mobile)} icon="mobile" onBlue value="081 234" error={t(signUpTexts[37])} />
          <TextField label={t(texts.mobile)} icon="mobile" onBlue value="081 234 5678" disabled />
        </Part>
        <Part name="TextFieldInput, InputPassword, DropDownInput" onBlue>
          <View style={{ alignItems: 'center', gap: size(16) }}>
            <Typed>{(typed) => <TextFieldInput placeholder={t(texts.name)} {...typed} />}</Typed>
            <TextFieldInput placeholder={t(texts.name)} value={t(texts.mali)} />
            <TextFieldInput placeholder={t(texts.name)} isError meta={{ error: required }} />
            <TextFieldInput placeholder={t(texts.name)} value={t(texts.mali)} disabled />
            <Typed>{(typed) => <InputPassword passwordinput placeholder={t(texts.password)} {...typed} />}</Typed>
            <DropDownInput {...status} input={{ value: marital, onChange: setMarital }} />
            <DropDownInput {...status} meta={{ touched: true, error: required }} />
            <DropDownInput {...status} loader />
            <DropDownInput {...status} input={{ value: marital }} disabled />
          </View>
        </Part>
        <Part name="Form, FormFieldsBuilder" onBlue>
          <Person countries={countries} />
        </Part>
      </OnBlue>
    </>
  );
}

/**
 * The child is a function, so it can pass value and onChangeText on under whatever names a field
 * uses: DateField takes the second as onChange. In the first Slider part one pair serves two
 * controls, where moving the slider to 5000 writes '5000.00' into the amount field.
 */
interface TypedProps {
  children: (field: { value: string; onChangeText: (text: string) => void }) => React.ReactNode;
}

/** Keeps what is typed into a field. */
function Typed({ children }: TypedProps) {
  // Each holder has a state of its own, starting empty, so typing in one sample leaves the others
  // alone.
  const [value, onChangeText] = useState('');
  // The child is called, not rendered as a component. As a component it would count as a new type
  // whenever the parent passed a new function, and React would remount the field and lose its
  // focus.
  return children({ value, onChangeText });
}

/**
 * Nothing here compares the amount with the minimum in the note. The sample of 500 is below 1,000
 * and is marked by hand with wrong.
 */
function Amount(field: { value: string; onChangeText?: (text: string) => void; wrong?: boolean; disabled?: boolean }) {
  const t = useText();
  // The note stays under valid and wrong amounts alike and is left out only for a disabled field.
  const note = field.disabled ? undefined : t(texts.least);
  return <AmountField label={t(texts.amount)} unit={t(texts.baht)} note={note} {...field} />;
}

function Banks({
  value,
  ...state
}: {
  /**
   * Only the starting choice. It is kept out of the rest props, because value must come from the
   * state below for a choice to show.
   */
  value?: Entry | { code: string };
  error?: string;
  disabled?: boolean;
  busy?: boolean;
  alone?: 'small' | 'large';
  placeholder?: string;
  inInk?: boolean;
}) {
  const t = useText();
  // useState reads value on the first render only; after that the choice belongs to this sample,
  // and a new value from the parent would not replace it.
  const [chosen, setChosen] = useState(value);
  return <DropDownField label={t(texts.bank)} required items={banks} value={chosen} onChange={setChosen} {...state} />;
}

/** Lists come through the store: the page asks, waits, and offers to ask again when nothing came. */
function useCountries() {
  const dispatch = useAppDispatch();
  const items = useAppSelector((state) => state.editReducer.countries);
  const busy = useAppSelector((state) => state.editReducer.retrievingCountries);
  // False on the first render, when the list may be empty and no request has gone out yet. Without
  // it, retry would be offered before anything had been asked.
  const [asked, setAsked] = useState(false);
  const ask = () => dispatch(requestCountries());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once; another language brings the list anew by itself
  useEffect(() => {
    ask();
    // Marks that the request was sent, not that it was answered. From here on it is busy that
    // holds retry back while the list is on its way.
    setAsked(true);
  }, []);
  // retry exists only when a request was made, none is running and the list is still empty; in
  // every other case it is undefined. Calling it dispatches the same request again, and a list
  // with even one country withdraws it.
  return { items, busy, retry: asked && !busy && items.length === 0 ? ask : undefined };
}

/**
 * Taken from the hook itself, so both components that receive the list follow any change to what
 * it returns.
 */
type CountryList = ReturnType<typeof useCountries>;

/**
 * Spreads the list unchanged into DropDownField, so items, busy and retry must keep the names of
 * that field's props.
 */
function Countries(countries: CountryList) {
  const t = useText();
  // Local to this field; the country chosen in the form below is separate.
  const [chosen, setChosen] = useState<Entry>();
  return <DropDownField label={t(texts.country)} {...countries} value={chosen} onChange={setChosen} />;
}

/**
 * The form uses the same definitions as onboarding, so a change to 'Personal Details' shows here
 * as well, and a field renamed there must be renamed here.
 */
const { numberId, firstName, gender, maritalStatus, birthday, country, phone, sameAddress } =
  onboardingFields['Personal Details'];

/** A form as the pages have it: fields from their definitions, kept in the store until it is sent. */
function Person({ countries: { items, busy, retry } }: { countries: CountryList }) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Undefined until the form first hands over its values, which is what keeps the card of facts
  // hidden. Each later submit replaces the values shown.
  const [sent, setSent] = useState<FormValues>();
  // Turns codes into options, using the code as the text key too: in English, list('single') gives
  // [{ code: 'single', name: 'Single' }].
  const list = (...names: ('single' | 'married' | 'female' | 'male')[]) =>
    names.map((code) => ({ code, name: t(texts[code]) }));
  // Built on each render, so that a list of countries arriving later, or another language, reaches
  // the form. Definitions that need changes are copied by a spread, with the new values after it,
  // so the shared originals stay as they are. The flag called busy in the hook goes by the name
  // loader here.
  const fields: FieldDefinitions = {
    numberId: { ...numberId, defaultValue: '1100000000016', noEdit: true },
    firstName,
    gender: { ...gender, dropDownData: list('female', 'male') },
    maritalStatus: { ...maritalStatus, dropDownData: list('single', 'married') },
    birthday,
    country: { ...country, constant: false, dropDownData: items, loader: busy, retry },
    phone,
    line: { line: true },
    sameAddress,
  };
  // Carries no values, only a name, which must equal the name given to Form below. The builder and
  // the button share it, so both ways of submitting end in the same action, and setSent receives
  // the values through onSubmit.
  const submit = () => dispatch(submitForm('gallery'));
  // The birthday is listed twice, as the form holds it and after formatToIso, which shows both
  // notations side by side.
  return (
    <Form name="gallery" onSubmit={setSent}>
      <FormFieldsBuilder fields={fields} onSubmit={submit} />
      <PrimaryButton content={t(texts.send)} onPress={submit} style={{ marginHorizontal: size(15) }} />
      {sent && (
        <Card>
          <Facts
            facts={[
              [t(texts.name), String(sent.firstName)],
              [t(texts.birth), String(sent.birthday)],
              ['ISO', formatToIso(sent.birthday)],
              [t(texts.mobile), String(sent.phone)],
            ]}
          />
        </Card>
      )}
    </Form>
  );
}
