import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tapEvent } from '@/services/activity';
import { chooseLanguage } from '@/services/languageChoice';
import type { Language } from '@/shared/language';
import { loginPageTexts as texts } from '@/shared/texts/login';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Flag } from '@/ui/pictures/Flag';
import { Sheet } from '@/ui/Sheet';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';

const choices = [
  { language: 'english', flag: 'en' },
  { language: 'thai', flag: 'th' },
] as const;

/** The flag at the top of the sign-in page. The language chosen here stays for later starts. */
export function NewLanguageSelectionDropdown() {
  const t = useText();
  const selected = useLanguage();
  const [open, setOpen] = useState(false);

  async function valueChanged(language: Language) {
    if (language === selected) return;
    try {
      await chooseLanguage(language);
    } catch {
      return;
    }
    tapEvent('tap_input', {
      section: 'login flow',
      screen: 'login',
      element: 'lang switcher',
      type: 'dropdown',
      more: { element_value: language === 'thai' ? 'thai' : 'eng' },
    });
  }

  return (
    <>
      <TapArea
        label={t(texts.selectLanguage)}
        aria-expanded={open}
        hitSlop={8}
        onPress={() => setOpen(true)}
        style={styles.pill}
      >
        <Flag of={selected === 'thai' ? 'th' : 'en'} size={size(18)} />
        <AppText type="b12" style={{ color: tone.white }}>
          {selected === 'thai' ? 'TH' : 'EN'}
        </AppText>
        <Icon name="down" size={size(16)} color={tone.white} />
      </TapArea>
      <Sheet visible={open} onClose={() => setOpen(false)} label={t(texts.selectLanguage)}>
        <AppText type="b16" role="heading" style={styles.title}>
          {t(texts.selectLanguage)}
          <AppText style={{ color: tone.loss }}> *</AppText>
        </AppText>
        {choices.map(({ language, flag }) => (
          <TapArea
            key={language}
            aria-current={language === selected}
            style={styles.choice}
            onPress={() => {
              valueChanged(language);
              setOpen(false);
            }}
          >
            <Flag of={flag} size={size(24)} />
            <AppText type="t16" style={styles.words}>
              {t(texts[language])}
            </AppText>
            {language === selected && <Icon name="tick" size={size(24)} color={tone.deep} />}
          </TapArea>
        ))}
        <View style={styles.cancel}>
          <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={() => setOpen(false)} />
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6),
    height: size(32),
    paddingHorizontal: size(8),
    borderWidth: 1,
    borderColor: tone.white,
    borderRadius: radius.full,
  },
  title: { paddingBottom: size(16) },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(56),
    borderTopWidth: 1,
    borderTopColor: tone.border,
  },
  words: { flex: 1 },
  cancel: { marginTop: size(8) },
});
