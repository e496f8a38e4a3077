import locked from '@/assets/pictures/notice-locked';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { startAnew } from '@/services/session/session';
import { mapHelpScreen } from '@/shared/texts/help';
import { useAppSelector, useText } from '@/store/hooks';
import { CallCenterNotice } from '@/ui/CallCenterNotice';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { useWork } from '@/ui/useWork';

const texts = {
  contact: { english: 'Please contact the Call Center', thai: 'กรุณาติดต่อฝ่ายบริการลูกค้า' },
  back: { english: 'Back', thai: 'กลับ' },
};

/** An account that is locked or suspended, or a customer who needs help. */
export default function Help({ route: { params } }: PageProps<{ accountLockedOut: boolean }>) {
  const t = useText();
  const isSignedIn = useAppSelector(({ auth }) => auth.id !== '');
  // The sign-in page is for nobody who is signed in.
  const leaving = useWork(async () => (isSignedIn ? startAnew() : go('Login')));
  return (
    <>
      <CallCenterNotice
        picture={locked}
        title={t(params?.accountLockedOut ? mapHelpScreen.accountLocked : mapHelpScreen.needHelp)}
        text={params?.accountLockedOut ? `${t(texts.contact)}\n${config.CALL_CENTER}` : t(mapHelpScreen.contactSupport)}
        link={{ content: t(texts.back), onPress: leaving.start }}
      />
      <FullScreenLoader isLoading={leaving.runs} />
    </>
  );
}
