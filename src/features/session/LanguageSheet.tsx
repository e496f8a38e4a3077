import { StyleSheet, View } from 'react-native';
import type { Language } from '@/shared/language';
import { loginPageTexts as texts } from '@/shared/texts/login';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Flag } from '@/ui/pictures/Flag';
import { Sheet } from '@/ui/Sheet';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

const choices = [
  { language: 'english', flag: 'en' },
  { language: 'thai', flag: 'th' },
] as const;

interface Props {
  visible: boolean;
  onChoose: (language: Language) => void;
  onClose: () => void;
}

export function LanguageSheet({ visible, onChoose, onClose }: Props) {
  const t = useText();
  const selected = useLanguage();
  return (
    <Sheet visible={visible} onClose={onClose} label={t(texts.selectLanguage)}>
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
            onChoose(language);
            onClose();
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
        <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={onClose} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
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
