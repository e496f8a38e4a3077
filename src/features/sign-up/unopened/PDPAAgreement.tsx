/*
 * Shows the privacy notice as a PDF and lets it be accepted or refused. The page serves two
 * routes, and the name of the route decides which: a newcomer continues to `createUser` with the
 * login typed earlier, while someone signed in has the consent saved by `setPdpa`. The typed login
 * lives outside React in `typedLogin`, and refusing or leaving the page makes it forget.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { typedLogin } from '@/services/credentials/typedLogin';
import { mapLogin } from '@/shared/texts/login';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { createUser, pLogin, setPdpa } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { legalDocuments } from '@/ui/documents/legalDocuments';
import { PdfDocument } from '@/ui/documents/PdfPage';
import { evenLines } from '@/ui/evenLines';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { BackTextButton } from '@/ui/Pill';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Screen } from '@/ui/Screen';
import { size, widthPercentageToDP } from '@/ui/theme';

/** The privacy notice. It can be accepted once its last page has shown: on the way to an account, or signed in. */
export default function PDPAAgreement({ route: { params } }: PageProps<{ payload: { email: string } }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Any route name but 'PDPA' counts as new, so a further route to this page would take the
  // newcomer's path.
  const { notice, isNew } = { notice: legalDocuments[useLanguage()].pdpa, isNew: useRoute().name !== 'PDPA' };
  const { id, userId, username, email } = useAppSelector(({ auth }) => auth);
  const [isRead, setRead] = useState(false);
  const [isLoading, setLoading] = useState(false);
  // With five pages, page 4 changes nothing and page 5 unlocks the button. Nothing sets it back,
  // so scrolling up again does not lock it. `useCallback` keeps the function the same between
  // renders of the document.
  const onPage = useCallback((page: number, count: number) => page === count && setRead(true), []);

  // For a newcomer the address comes from the route, not from the store as below. If `take` yields
  // no login for it, there is nothing to create an account with, and the form opens again with the
  // address.
  const accept = () => {
    if (isNew) {
      const email = params?.payload?.email;
      const typed = typedLogin.take(email);
      return typed
        ? dispatch(createUser({ ...typed, action: 'CREATE_ACCOUNT_EMAIL' }))
        : go('SecureYourAccount', { email });
    }
    // The signed-in path: the user is dispatched first and the consent last, and the loader
    // replaces the page in between.
    dispatch(pLogin({ user: { id, userId, username, email } }));
    setLoading(true);
    dispatch(setPdpa({ agree: true }));
  };
  const refuse = () => {
    typedLogin.forget();
    if (isNew) push('PDPAPromptSoftonboarding');
    else go('PDPAPrompt');
  };
  // Returns `forget` without calling it, so React runs it as the cleanup when the page unmounts,
  // not when it opens.
  useEffect(() => typedLogin.forget, []);
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render.
  if (isLoading) return <FullScreenLoader isLoading />;
  return (
    <Screen
      ground="white"
      scroll={false}
      footer={
        <PrimaryButton
          content={t(isRead ? mapLogin.accept : mapLogin.scrollDown)}
          disabled={!isRead}
          onPress={accept}
          style={styles.accept}
        />
      }
      style={styles.page}
    >
      <BackTextButton title={t(mapLogin.reject)} onPress={refuse} />
      <AppText type="b18" role="heading" style={styles.title}>
        {evenLines(t(mapLogin.acceptAcknowledge))}
      </AppText>
      <View style={styles.notice}>
        <PdfDocument source={notice} title={t(mapLogin.acceptAcknowledge)} onPage={onPage} />
      </View>
    </Screen>
  );
}

/**
 * The negative margin of `notice` cancels the padding of `page`, so the document reaches both
 * edges. Its `flex: 1` fills the height left over, as the screen itself does not scroll.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: size(24) },
  title: { marginVertical: size(16) },
  notice: { flex: 1, marginHorizontal: size(-24) },
  accept: { alignSelf: 'center', width: widthPercentageToDP(75) },
});
