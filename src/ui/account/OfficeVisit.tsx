import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { BluePage } from '../BluePage';
import { TermsButtons } from '../documents/TermsButtons';
import { size, tone } from '../theme';

type Props = Pick<ComponentProps<typeof BluePage>, 'leave'> & ComponentProps<typeof TermsButtons>;

/** Why foreigners have to come to the office, and where it is. */
export function OfficeVisit({ leave, ...answer }: Props) {
  const t = useText();
  const { regulationsTitle, regulations, addressTitle, address } = mapOnboarding;
  return (
    <BluePage title={t(regulationsTitle)} leave={leave} footer={<TermsButtons {...answer} />}>
      <AppText type="t16" style={styles.text}>
        {t(regulations)}
      </AppText>
      <AppText type="b16" style={styles.heading}>
        {t(addressTitle)}
      </AppText>
      <AppText type="t16" style={styles.words}>
        {t(address)}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { color: tone.white },
  text: { marginTop: size(24), color: tone.white },
  heading: { marginTop: size(24), marginBottom: size(8), color: tone.white },
});
