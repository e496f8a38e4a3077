/*
 * Shows the customer's picture, email and mobile number above the list of accounts. The words come
 * from the store, and useVisit is given a reload of the profile, so the page redraws when new
 * values arrive there. Leaving goes through goBack, which picks the target from the route's
 * parameters.
 */
import { StyleSheet, View } from 'react-native';
import { goToTab, leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useVisit } from '@/navigation/useVisit';
import { internationalNumber, isRealNumber } from '@/shared/mobileNumber';
import { mapEditProfile } from '@/shared/texts/profile';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getPhoneNumber } from '@/store/selectors';
import { receiveProfileAndWorkplaceData } from '@/store/slices/profile';
import { AppText } from '@/ui/AppText';
import { CameraButton } from '@/ui/CameraButton';
import { UserAvatar } from '@/ui/home/TopPanelUser';
import { recordWayBack } from '@/ui/LeaveButton';
import { MenuPage } from '@/ui/MenuPage';
import { size, tone } from '@/ui/theme';
import { ProfileAccountList } from './ProfileAccountList';

/**
 * Needs nothing from the component, so it stands outside and useVisit gets the same function at
 * every render.
 */
const reload = () => store.dispatch(receiveProfileAndWorkplaceData());

/** Whom the company knows, and the accounts they hold. */
export default function Profile({ route: { params } }: PageProps<{ backScreen: string }>) {
  const t = useText();
  // The || also passes over an empty email in the profile, so the one from auth shows until the
  // profile has its own.
  const email = useAppSelector(({ auth, profileReducer }) => profileReducer.personalDetails?.email || auth.email);
  const mobile = useAppSelector(getPhoneNumber);
  useVisit(reload);
  // The way back is recorded before either navigation call. With a backScreen the parameters go on
  // to leave; without one, or without parameters at all, the Settings tab opens.
  const goBack = () => {
    recordWayBack();
    if (params?.backScreen) leave(params);
    else goToTab('Settings');
  };
  return (
    <MenuPage title={t(mapEditProfile.edit)} onLeave={goBack} side={5}>
      <View style={styles.customer}>
        <View style={styles.portrait}>
          <UserAvatar round={size(108)} />
          <CameraButton />
        </View>
        <AppText type="l24" role="heading" style={styles.words}>
          {email}
        </AppText>
        <AppText type="t16" style={styles.words}>
          {isRealNumber(mobile) ? internationalNumber(mobile) : ''}
        </AppText>
      </View>
      <ProfileAccountList />
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  customer: { alignItems: 'center', paddingTop: size(24), paddingBottom: size(64) },
  portrait: {
    width: size(120),
    height: size(120),
    marginBottom: size(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { color: tone.white, textAlign: 'center' },
});
