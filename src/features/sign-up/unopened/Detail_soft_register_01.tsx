/*
 * Shows a picture, a title and three paragraphs in the current language, with a header that leads
 * back. It takes no parameters and changes nothing in the store.
 */
import { StyleSheet } from 'react-native';
import secure from '@/assets/pictures/notice-secure';
import { back } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';

/** How the app keeps the customer's data safe. */
export default function Detail_soft_register_01() {
  const t = useText();
  // The order of the keys is the order on the page. `as const` keeps them as literal types, so
  // that a key missing from `mapOnboarding` fails the type check.
  return (
    <NoticePage
      ground="grey"
      header={<Header closes color={tone.ink} stepBarEnabled={false} onLeftPress={back} />}
      picture={secure}
      title={t(mapOnboarding.Ourapp)}
    >
      {(['Mobileprotected', 'Mobilesecured', 'internalsecure'] as const).map((paragraph) => (
        <AppText key={paragraph} type="t16" style={styles.paragraph}>
          {t(mapOnboarding[paragraph])}
        </AppText>
      ))}
    </NoticePage>
  );
}

const styles = StyleSheet.create({ paragraph: { alignSelf: 'stretch', marginTop: size(16) } });
