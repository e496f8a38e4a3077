import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import mail from '@/assets/pictures/notice-mail';
import { AppText } from './AppText';
import { NoticePage } from './NoticePage';
import { size, tone } from './theme';

interface Props extends Omit<ComponentProps<typeof NoticePage>, 'picture' | 'text' | 'ground' | 'children'> {
  /** Where it went. */
  address: string;
  text: string;
  /** Stands in the subject of the mail, too. */
  reference?: string;
}

/** A mail with a link is on its way. The link leads on, not this page. */
export const MailNotice = ({ address, text, reference, ...page }: Props) => (
  <NoticePage {...page} picture={mail}>
    <AppText type="b16" style={styles.words}>
      {address}
    </AppText>
    <AppText type="t16" style={[styles.words, styles.text]}>
      {text}
    </AppText>
    {reference && (
      <AppText type="b16" style={[styles.words, styles.text]}>
        {reference}
      </AppText>
    )}
  </NoticePage>
);

const styles = StyleSheet.create({
  words: { maxWidth: '100%', marginTop: size(8), color: tone.white, textAlign: 'center' },
  text: { marginTop: size(24) },
});
