import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { laterLayer } from '@/navigation/afterFirstPage';
import { switchLanguage } from '@/services/languageChoice';
import { loginPageTexts as texts } from '@/shared/texts/login';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { Flag } from '@/ui/pictures/Flag';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';

const LanguageSheet = laterLayer(async () => (await import('./LanguageSheet')).LanguageSheet);

/** The flag at the top of the sign-in page. The language chosen here stays for later starts. */
export function NewLanguageSelectionDropdown() {
  const t = useText();
  const selected = useLanguage();
  const [open, setOpen] = useState(false);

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
      <LanguageSheet visible={open} onChoose={switchLanguage} onClose={() => setOpen(false)} />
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
});
