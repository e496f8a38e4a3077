import { useState } from 'react';
import { chooseLanguage } from '@/services/languageChoice';
import type { Language } from '@/shared/language';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { changeLanguage } from '@/store/slices/global';
import { Flag } from '@/ui/pictures/Flag';
import { Row } from '@/ui/Row';
import { Segmented } from '@/ui/Segmented';
import { screenWidth, size } from '@/ui/theme';
import { settingsMenuTexts as texts } from './texts';

/** The narrowest phones have room for the words alone. */
const flag = (of: 'th' | 'en') => screenWidth >= 360 && <Flag of={of} size={size(18)} />;
const languages = [
  { value: 'thai', label: 'ภาษาไทย', icon: flag('th') },
  { value: 'english', label: 'ENGLISH', icon: flag('en') },
] as const;

/** Switches the language. `onlyIfKept`: one that can't be stored for later starts doesn't change now either. */
export function LanguageRow({ onlyIfKept }: { onlyIfKept: boolean }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const selected = useLanguage();
  /** Shows as chosen until the whole app follows. */
  const [tapped, setTapped] = useState<Language>();

  async function choose(language: Language) {
    if (tapped || language === selected) return;
    setTapped(language);
    try {
      await chooseLanguage(language);
    } catch {
      if (!onlyIfKept) dispatch(changeLanguage(language));
    }
    setTapped(undefined);
  }

  return (
    <Row
      onBlue
      icon="globe"
      title={t(texts[11])}
      end={<Segmented label={t(texts[11])} parts={languages} value={tapped ?? selected} onChange={choose} />}
    />
  );
}
