/*
 * Offers Thai and English and starts the sign-up in the one pressed. As it opens, it sends whoever
 * has already completed the sign-up to the tabs; for the others it requests the list of languages.
 * A loader covers that request for a limited time. The buttons take their words from the page's
 * own texts, not from the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, goToTab } from '@/navigation/go';
import type { Language } from '@/shared/language';
import { signUpTexts } from '@/shared/texts/signUp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeLanguage } from '@/store/slices/global';
import { requestLanguageList } from '@/store/slices/languageSelection';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Flag } from '@/ui/pictures/Flag';
import { Logo } from '@/ui/pictures/Logo';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/** The list of languages is waited for no longer: both buttons work without it. */
const patience = 5000;

/** The language comes first, and then the sign-up begins in it. */
export default function LanguageSelection() {
  const dispatch = useAppDispatch();
  const hasSignedUp = useAppSelector(({ globalReducer }) => globalReducer.completedSoftOnboarding);
  const isLoading = useAppSelector(({ languageSelectionReducer }) => languageSelectionReducer.requesting_language_list);
  // Starts true and turns false once, when the timer runs out. It limits the loader and leaves the
  // request itself running.
  const [isPatient, setPatient] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, as the page opens
  useEffect(() => {
    // Leaves before the request and the timer, so neither is begun for a customer who is sent on.
    if (hasSignedUp) return goToTab();
    dispatch(requestLanguageList());
    // `setTimeout` passes its third argument to the callback, so this calls `setPatient(false)`
    // after 5000 ms. The cleanup stops the timer if the page closes earlier.
    const timer = setTimeout(setPatient, patience, false);
    return () => clearTimeout(timer);
  }, []);

  // The language is changed before the navigation, so that the next page can open in it.
  const choose = (language: Language) => {
    dispatch(changeLanguage(language));
    go('SoftOnboarding');
  };
  // A plain function that returns markup, called once for each language. The words are looked up
  // by the button's own language and not by the current one, so each choice is readable to those
  // who need it.
  const button = (language: Language) => (
    <PrimaryButton
      kind="white"
      label={signUpTexts[0][language]}
      content={
        <View style={styles.words}>
          <Flag of={language === 'thai' ? 'th' : 'en'} size={size(24)} />
          <AppText type="b16" style={{ color: tone.press }}>
            {signUpTexts[0][language]}
          </AppText>
        </View>
      }
      onPress={() => choose(language)}
    />
  );
  // The loader needs both conditions: it goes when the request ends or when patience does,
  // whichever comes first.
  return (
    <>
      <Screen ground="blue" footer={<Logo on="blue" size={size(64)} />} style={styles.page}>
        <AppText type="l24" role="heading" style={styles.title}>
          {evenLines('Please select your desired language')}
        </AppText>
        {button('thai')}
        {button('english')}
      </Screen>
      <FullScreenLoader isLoading={isLoading && isPatient} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: size(16) },
  title: { marginBottom: size(24), color: tone.white, textAlign: 'center' },
  words: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
});
