import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { config } from '@/platform/config';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { evenLines } from '../evenLines';
import { Icon } from '../Icon';
import { TapArea } from '../TapArea';
import { screenWidth, size, type TypeName, tone } from '../theme';
import { legalDocuments } from './legalDocuments';

/** On a narrower screen the line that a text breaks by itself doesn't fit. */
const hasRoom = screenWidth >= 360;

interface Props {
  isChecked: boolean;
  onClick: () => void;
  /** Takes the place of the whole sentence. */
  text?: string;
  /** The terms of the identity providers, which the page itself shows. */
  ndidTermsAndCond?: boolean;
  type?: TypeName;
  /** The box is dimmed as long as there is something to read first. */
  isEarly?: boolean;
}

/** What must be agreed to before a page goes on, on blue. The word for the terms opens them. */
export function TermsCheckRow({ isChecked, onClick, text, ndidTermsAndCond, type = 't12', isEarly }: Props) {
  const t = useText();
  const language = useLanguage();
  const whole = text ?? (ndidTermsAndCond ? t(texts.acceptTermsAndConditions) : undefined);
  const words = (run: string) => (
    <AppText type={type} onPress={onClick} style={styles.words}>
      {evenLines(hasRoom ? run.trim() : run.trim().replace('\n', ''))}
    </AppText>
  );
  return (
    <View style={[styles.row, config.NEW_TRANSACTION !== 'true' && styles.lower]}>
      <TapArea
        role="checkbox"
        aria-checked={isChecked}
        label={whole ?? t(texts.agree) + t(texts.terms) + t(texts.harvel)}
        often
        hitSlop={size(15)}
        onPress={onClick}
        style={[styles.box, type !== 't12' && styles.ofHigherLine, isEarly && styles.early]}
      >
        {isChecked && <Icon name="tick" size={size(16)} color={tone.blue} />}
      </TapArea>
      <View style={styles.sentence}>
        {whole ? (
          words(whole)
        ) : (
          <>
            {words(t(texts.agree))}
            <TapArea
              role="link"
              hitSlop={size(8)}
              onPress={() => push('PDFViewer', { source: legalDocuments[language].disclaimer })}
            >
              <AppText type={type} style={[styles.words, styles.link]}>
                {t(texts.terms)}
              </AppText>
            </TapArea>
            {words(t(texts.harvel))}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(10) },
  lower: { paddingTop: size(10) },
  box: {
    width: size(18),
    height: size(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(3),
    backgroundColor: tone.white,
  },
  ofHigherLine: { marginTop: size(3) },
  early: { opacity: 0.5 },
  /** Thai has no blanks to break at: each run keeps together as long as it fits. */
  sentence: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: size(4) },
  words: { color: tone.white },
  link: { textDecorationLine: 'underline' },
});
