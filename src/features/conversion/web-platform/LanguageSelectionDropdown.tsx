import { StyleSheet, View } from 'react-native';
import { switchLanguage } from '@/services/languageChoice';
import { loginPageTexts as texts } from '@/shared/texts/login';
import { useLanguage, useText } from '@/store/hooks';
import { Flag } from '@/ui/pictures/Flag';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';

const choices = [
  { language: 'thai', flag: 'th' },
  { language: 'english', flag: 'en' },
] as const;

/** Both languages side by side. A day that was picked keeps the name of its month. */
export function LanguageSelectionDropdown() {
  const t = useText();
  const selected = useLanguage();
  return (
    <View style={styles.flags}>
      {choices.map(({ language, flag }) => (
        <TapArea
          key={language}
          label={t(texts[language])}
          aria-current={language === selected}
          hitSlop={size(8)}
          onPress={() => switchLanguage(language)}
          style={[styles.flag, language === selected && styles.selected]}
        >
          <Flag of={flag} size={size(32)} />
        </TapArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  flags: { flexDirection: 'row', gap: size(16) },
  flag: { padding: size(2), borderWidth: 1, borderColor: 'transparent', borderRadius: radius.full },
  selected: { borderColor: tone.white },
});
