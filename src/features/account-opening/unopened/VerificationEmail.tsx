/*
 * Tells the customer that a verification mail has gone out and to which address, or shows an
 * overlay while auth is loading. It sends nothing itself: the address comes with the route and
 * stands in bold between two texts.
 */
import { StyleSheet } from 'react-native';
import mail from '@/assets/pictures/notice-mail';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['We’ve sent an email verification to you', 'เราได้ส่งอีเมลยืนยันตัวตนให้กับท่านแล้ว'],
  // The address stands between the two, after a blank
  sentTo: ['An email verification has been sent to your email', 'เราได้ส่งอีเมลยืนยันตัวตนไปยังอีเมลของท่านที่'],
  next: [
    '. Please click the link inside to verify your account. You can proceed to login once it is verified.',
    ' แล้ว โปรดคลิกที่ลิงก์ภายในอีเมลเพื่อยืนยันบัญชี ท่านสามารถเข้าสู่ระบบต่อไปได้เมื่อยืนยันตัวตนแล้ว',
  ],
});

/** The link in a mail comes before the first sign-in. */
export default function VerificationEmail({ route: { params: { email = '' } = {} } }: PageProps<{ email: string }>) {
  // Both hooks stand above the early return, as React needs the same hooks in the same order at
  // each render.
  const t = useText();
  const isLoading = useAppSelector(({ auth }) => auth.loading);
  // Made once for both views, so the way back stays open during loading.
  const header = <Header stepBarEnabled={false} onLeftPress={back} />;
  if (isLoading) {
    return (
      <GradientBackground>
        {header}
        <ProcessingOverlay />
      </GradientBackground>
    );
  }
  // Absent params or an absent email become '', so the page still opens with just the blank in the
  // address's place. The text after it brings its own full stop or blank, so none is added here.
  return (
    <NoticePage header={header} picture={mail} title={t(texts.title)}>
      <AppText type="t16" style={styles.text}>
        {t(texts.sentTo)}
        <AppText type="b16" style={styles.white}>{` ${email}`}</AppText>
        {t(texts.next)}
      </AppText>
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  text: { maxWidth: '100%', marginTop: size(16), color: tone.white, textAlign: 'center' },
  white: { color: tone.white },
});
