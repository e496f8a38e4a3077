/*
 * Offers the ways around a PIN; none is typed here. The message in the route decides which links
 * show, whether the header leads back and whether the biometric check starts by itself. Resetting
 * clears what the phone remembers and then takes the same signIn path as the plain link: it signs
 * out when the store holds an id, and otherwise opens Login.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import secure from '@/assets/pictures/notice-secure';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { biometry } from '@/platform/biometry';
import { rememberedSignIn } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session/session';
import { store } from '@/store';
import { Dialog } from '@/ui/Dialog';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';

/** What the phone knows of the PIN and of its owner. */
const ofPin = ['userid', 'OKTA_USER', 'hasPinCode', 'USER_MILE_STONE', 'IS_REMEMBER_ME'];

/** Whoever has allowed it signs in by face or finger. */
async function signInByBiometry() {
  // Storage keeps text, so nothing but the exact 'true' lets the check begin; a missing value ends
  // here without a prompt.
  if ((await storage.read('hasAllowBiometric')) !== 'true') return;
  const reason = 'Place your finger on your device’s fingerprint scanner to continue.';
  if (await biometry.confirm(reason, 'ยกเลิก')) go('Login');
}

const signIn = () => (store.getState().auth.id ? signOut() : go('Login'));

/** The ways around a PIN, by what it was asked for. In Thai, whatever the language. */
export default function Pin({ route: { params } }: PageProps<{ message: string }>) {
  const message = params?.message;
  const [asks, setAsks] = useState(false);
  // An empty message shows the same links as 'login' but starts no biometric check. An absent one
  // is neither: it gets the way back and no links.
  const isSignIn = message === 'login' || message === '';
  useEffect(() => {
    if (message === 'login') signInByBiometry().catch(() => {});
  }, [message]);
  const reset = async () => {
    setAsks(false);
    // allSettled waits for both removals and doesn't reject when one of them fails, so signIn
    // follows either way. Without the wait, signing in could begin while the old data is still
    // there.
    await Promise.allSettled([rememberedSignIn.clear(), storage.remove(...ofPin)]);
    signIn();
  };
  const link = (content: string, onPress: () => void) => (
    <WordsButton content={content} type="b16" color={tone.white} onPress={onPress} />
  );
  return (
    <Screen
      ground="blue"
      // A phone that starts here has nothing behind this page.
      header={<Header stepBarEnabled={false} onLeftPress={isSignIn ? undefined : back} />}
      style={styles.page}
    >
      <Picture of={secure} width={size(160)} />
      <View style={styles.links}>
        {isSignIn && link('ลงชื่อเข้าใช้', signIn)}
        {(isSignIn || message === 'NDID') && link('ลืมรหัส PIN', () => setAsks(true))}
        {message === 'change pin' && link('ยกเลิก', () => go('AppSettings'))}
      </View>
      <Dialog
        visible={asks}
        picture={<Icon name="info" size={size(61)} color={tone.grey} />}
        title="กรุณาล็อกอินด้วย Email เพื่อตั้งรหัส PIN Code ใหม่"
        onClose={() => setAsks(false)}
        actions={<PrimaryButton content="ลงชื่อเข้าใช้" onPress={reset} />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: size(32) },
  links: { gap: size(8) },
});
