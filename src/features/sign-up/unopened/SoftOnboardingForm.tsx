/*
 * Collects a name and a date of birth and passes them on in two steps. A valid date is stored as
 * soon as it is chosen, as an age in the store and as a date on the phone; the name follows when
 * the button is pressed. Errors are derived from the current input on each render, apart from the
 * name's, which waits until the field is left.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { recordScreen, type Tap, tapEvent } from '@/services/activity';
import { dayFromIso, formatToIso, wholeYears } from '@/shared/dates';
import { isLatinName, pattern_thai } from '@/shared/patterns';
import { birthdayValidation } from '@/shared/validation';
import { useAppDispatch, useText } from '@/store/hooks';
import { receiveAge, receiveName } from '@/store/slices/softOnboarding';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BluePage } from '@/ui/BluePage';
import { DateField } from '@/ui/DateField';
import { TextField } from '@/ui/TextField';
import { size, tone, widthPercentageToDP } from '@/ui/theme';

const texts = {
  title: { english: 'Please enter\nyour information', thai: 'กรุณากรอกข้อมูล\nของท่าน' },
  askName: { english: 'Hi! What is your name?', thai: 'สวัสดี! คุณชื่ออะไร?' },
  name: { english: 'Name', thai: 'ชื่อ' },
  fillIn: { english: 'Please fill in your name', thai: 'กรุณากรอกชื่อของท่าน' },
  askDate: { english: 'Your birth date', thai: 'วันเกิดของคุณ' },
  date: { english: 'Date of Birth', thai: 'วันเกิด' },
  next: { english: 'Next', thai: 'ตกลง' },
};

const section = 'soft onboarding flow';
const screen = 'customer information';
/**
 * The type leaves out `section` and `screen`, so a caller cannot replace them by mistake.
 */
const record = (event: string, tap: Omit<Tap, 'section' | 'screen'>) => tapEvent(event, { section, screen, ...tap });

/** Keyboards of phones put a blank behind a word. */
const isName = (name: string) => isLatinName(name) || pattern_thai.test(name.trim());

/** Name and date of birth of a newcomer, who must be 20. The account opening starts with what the phone keeps of them. */
export default function SoftOnboardingForm() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [name, setName] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [date, setDate] = useState('');
  // Taken once, through the initializer of the state, so the limits of the date field stay the
  // same between renders.
  const [today] = useState(() => dayjs());
  useEffect(() => recordScreen(section, screen), []);

  // An empty date shows no error at the field, so nobody is corrected before choosing.
  const wrongDate = date ? birthdayValidation(date) : undefined;
  // What the button still waits for. The name comes first, and the date is looked at once the name
  // is good; undefined means that nothing is missing.
  const missing = !isName(name) ? t(texts.fillIn) : birthdayValidation(date);

  const choose = (chosen: string) => {
    record('tap_input', { element: 'date of birth', type: 'date picker', more: { element_value: true } });
    // Set before the validation, so that a refused date still appears in the field together with
    // its error.
    setDate(chosen);
    if (birthdayValidation(chosen)) return;
    // The ISO day serves twice: for the age in whole years, and turned round for the storage,
    // where 2000-12-31 becomes 31-12-2000.
    const iso = formatToIso(chosen);
    dispatch(receiveAge(wholeYears(dayFromIso(iso))));
    storage.write('birthDate', iso.split('-').reverse().join('-')).catch(() => {});
  };
  // The storage is not awaited and its failure is ignored, so the next page opens either way. The
  // trimmed name goes to both places.
  const next = () => {
    record('tap_button', { element: 'submit', location: 'name and date of birth' });
    dispatch(receiveName(name.trim()));
    storage.write('inputNameLogin', name.trim()).catch(() => {});
    go('SecureYourAccount');
  };
  // Calls `tapEvent` directly, because this tap is recorded under the screen 'greeting', which
  // `record` does not allow.
  const leave = () => {
    tapEvent('tap_button', { section, screen: 'greeting', element: 'icon chevron left', type: 'icon' });
    go('Register_Condition');
  };
  // The latest date allowed is 20 years and one day back: on 15 June 2024 that is 14 June 2004.
  return (
    <BluePage title={t(texts.title)} isForm leave={{ onPress: leave }}>
      <View style={styles.fields}>
        <AppText type="t16" style={styles.words}>
          {t(texts.askName)}
        </AppText>
        <TextField
          label={t(texts.name)}
          onBlue
          value={name}
          error={isWrong ? t(texts.fillIn) : undefined}
          onChangeText={setName}
          onFocus={() => {
            // Reports whether a valid name already stands in the field, not the name itself.
            record('tap_input', { element: 'name', type: 'text input', more: { element_value: isName(name) } });
            // Clears the error while the name is being typed; `onBlur` judges it again.
            setWrong(false);
          }}
          onBlur={() => setWrong(!isName(name))}
        />
        <AppText type="t16" style={[styles.words, styles.second]}>
          {t(texts.askDate)}
        </AppText>
        <DateField
          label={t(texts.date)}
          onBlue
          value={date}
          error={wrongDate}
          minimumDate={today.subtract(100, 'year').toDate()}
          maximumDate={today.subtract(20, 'year').subtract(1, 'day').toDate()}
          onChange={choose}
        />
      </View>
      <AwaitingButton
        content={t(texts.next)}
        missing={!!missing && { words: missing }}
        onPress={next}
        style={styles.next}
      />
    </BluePage>
  );
}

/**
 * The margin of `second` adds to the gap of `fields`, which sets the question about the date apart
 * from the name above it.
 */
const styles = StyleSheet.create({
  fields: { gap: size(8), marginTop: size(24) },
  words: { color: tone.white },
  second: { marginTop: size(16) },
  next: { alignSelf: 'center', width: widthPercentageToDP(60), marginTop: size(32) },
});
