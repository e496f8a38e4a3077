/*
 * Takes a name, refuses one that is too short with a dialog, and otherwise stores it and moves on
 * to the age. The field is controlled: each change passes through `normalizePersonName` before it
 * becomes state, so what is shown is the normalized text. The arrow in the field and the
 * keyboard's own key both run `next`.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { permissibleLengthOfCharactersForUserName } from '@/shared/appConstants';
import { normalizePersonName } from '@/shared/normalizers';
import { nameAlertTexts, signUpTexts } from '@/shared/texts/signUp';
import { useAppDispatch, useText } from '@/store/hooks';
import { receiveName } from '@/store/slices/softOnboarding';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { TextField } from '@/ui/TextField';
import { heightPercentageToDP, size, tone } from '@/ui/theme';

const texts = { name: { english: 'Name', thai: 'ชื่อ' }, next: { english: 'Next', thai: 'ถัดไป' } };

/** How the app shall call the newcomer. */
export default function NameRetrieval() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [name, setName] = useState('');
  const [isTooShort, setTooShort] = useState(false);
  // A name of exactly the permissible length passes, because the comparison is strict. A shorter
  // one opens the dialog and ends here, with nothing stored and no navigation.
  const next = () => {
    if (name.length < permissibleLengthOfCharactersForUserName) return setTooShort(true);
    // Keyboards put a blank behind a word.
    dispatch(receiveName(name.trim()));
    // Comes after the dispatch, because the next page reads the name from the store for its
    // greeting.
    go('AgeRetrieval');
  };
  // Serves the dialog and its button alike. The typed name stays, so it can be completed.
  const close = () => setTooShort(false);
  // The `Pressable` comes first and fills the page, so it lies behind the other elements and
  // catches taps beside them to close the keyboard. It is hidden from screen readers and from tab
  // order, as it offers no action of its own.
  return (
    <Screen ground="blue" style={styles.page}>
      <Pressable tabIndex={-1} aria-hidden style={StyleSheet.absoluteFill} onPress={Keyboard.dismiss} />
      <AppText type="l30" role="heading" style={styles.words}>
        {`${t(signUpTexts[5])}\n${t(signUpTexts[6])}`}
      </AppText>
      <TextField
        label={t(texts.name)}
        onBlue
        value={name}
        maxLength={20}
        returnKeyType="go"
        onChangeText={(text) => setName(normalizePersonName(text))}
        onSubmitEditing={next}
        end={
          <TapArea label={t(texts.next)} hitSlop={size(12)} onPress={next}>
            <Icon name="right" size={size(24)} color={tone.blue} />
          </TapArea>
        }
      />
      <Dialog
        visible={isTooShort}
        title={t(nameAlertTexts[3])}
        text={t(nameAlertTexts[4])}
        onClose={close}
        actions={<PrimaryButton content={t(nameAlertTexts[2])} onPress={close} />}
      />
    </Screen>
  );
}

/**
 * A minimum height, not a fixed one, lets long words or a large font push the field down.
 */
const styles = StyleSheet.create({
  page: { paddingTop: heightPercentageToDP(14), paddingHorizontal: '7.5%' },
  words: { minHeight: heightPercentageToDP(39), color: tone.white },
});
