import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, goToTab, leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { internationalNumber, isRealNumber } from '@/shared/mobileNumber';
import { mapEditProfile } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getPhoneNumber } from '@/store/selectors';
import { receiveProfileAndWorkplaceData } from '@/store/slices/profile';
import { AppText } from '@/ui/AppText';
import { UserAvatar } from '@/ui/home/TopPanelUser';
import { Icon } from '@/ui/Icon';
import { recordWayBack } from '@/ui/LeaveButton';
import { MenuPage } from '@/ui/MenuPage';
import { TapArea } from '@/ui/TapArea';
import { radius, shadow, size, tone } from '@/ui/theme';
import { ProfileAccountList } from './ProfileAccountList';

const texts = textTable({ changePicture: ['Change profile picture', 'เปลี่ยนภาพโปรไฟล์'] });

/** Whom the company knows, and the accounts they hold. */
export default function Profile({ route: { params } }: PageProps<{ backScreen: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const email = useAppSelector(({ auth, profileReducer }) => profileReducer.personalDetails?.email || auth.email);
  const mobile = useAppSelector(getPhoneNumber);
  useFocusEffect(useCallback(() => void dispatch(receiveProfileAndWorkplaceData()), [dispatch]));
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
          <TapArea
            label={t(texts.changePicture)}
            hitSlop={size(8)}
            onPress={() => go('take_photo', { data: 'profile' })}
            style={(pressed) => [styles.camera, pressed && styles.pressed]}
          >
            <Icon name="camera" size={size(20)} color={tone.white} />
          </TapArea>
        </View>
        <AppText type="l24" role="heading" style={styles.words}>
          {/* A long address breaks before its sign. */}
          {email.replace('@', '\u200B@')}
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
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: size(32),
    height: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.deep,
    ...shadow.lift,
  },
  pressed: { backgroundColor: tone.press },
  words: { color: tone.white, textAlign: 'center' },
});
