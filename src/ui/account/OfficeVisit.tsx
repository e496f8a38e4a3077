/*
 * Explains to foreigners why a visit is needed, shows the office address below and puts the terms
 * buttons in the footer. The address block is exported on its own, so it can also stand elsewhere.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/platform/config';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { BluePage } from '../BluePage';
import { TermsButtons } from '../documents/TermsButtons';
import { size, tone } from '../theme';

/**
 * `OfficeVisit` takes `leave` for the page and hands all the rest to `TermsButtons`, so a change
 * to the props of those buttons reaches its callers without an edit here.
 */
type Props = Pick<ComponentProps<typeof BluePage>, 'leave'> & ComponentProps<typeof TermsButtons>;

/**
 * The colour comes from the caller because the block draws no background. The street comes from
 * the configuration and goes through `t`, so it has to be a text entry like the others.
 */
export function OfficeAddress({ color }: { color: string }) {
  const t = useText();
  return (
    <View style={styles.address}>
      <AppText type="b16" style={{ color }}>
        {t(mapOnboarding.addressTitle)}
      </AppText>
      <AppText type="t16" style={{ color }}>
        {`${t(mapOnboarding.address)}\n${t(config.OFFICE_STREET)}`}
      </AppText>
    </View>
  );
}

/** Why foreigners have to come to the office, and where it is. */
export function OfficeVisit({ leave, ...answer }: Props) {
  const t = useText();
  const { regulationsTitle, regulations } = mapOnboarding;
  return (
    <BluePage title={t(regulationsTitle)} leave={leave} footer={<TermsButtons {...answer} />}>
      <AppText type="t16" style={styles.text}>
        {t(regulations)}
      </AppText>
      <OfficeAddress color={tone.white} />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: size(24), color: tone.white },
  address: { gap: size(8), marginTop: size(24) },
});
