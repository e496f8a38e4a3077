import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import userBlack from '@/assets/photos/user-black.png';
import userBlue from '@/assets/photos/user-blue.png';
import userWhite from '@/assets/photos/user-white.png';
import { lastLoginTexts, riskLevelTexts } from '@/shared/texts/topPanel';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getAvatar, getFirstNameTh, getName, getRiskLevel } from '@/store/selectors';
import { AppText } from '../AppText';
import { Ring } from '../Ring';
import { heightPercentageToDP, size, tone } from '../theme';
import { greeting } from './TopPanelGreeting';

interface AvatarProps {
  /** Draws it in a circle of that width, on blue. */
  round?: number;
  /** Another one than the picture that they have chosen for themselves. */
  picture?: string | null;
}

/** The customer's picture, or the drawing that stands for it. */
export function UserAvatar({ round, picture }: AvatarProps) {
  const own = useAppSelector(getAvatar);
  const address = picture === undefined ? own : picture;
  const nobody = round ? userWhite : userBlue;
  const [ended, setEnded] = useState<{ address: string; failed: boolean }>();
  const known = ended?.address === address ? ended : undefined;
  return (
    <View style={styles.avatarPlace}>
      <Image
        aria-hidden
        source={address ? (known?.failed ? userBlack : { uri: address }) : nobody}
        onLoad={() => address && !known && setEnded({ address, failed: false })}
        onError={() => address && setEnded({ address, failed: true })}
        style={[styles.avatar, !!round && { width: round, height: round, borderRadius: round / 2 }]}
      />
      {address && !known && (
        <View style={styles.wait}>
          <Ring />
        </View>
      )}
    </View>
  );
}

/** How the app addresses whoever is signed in. */
export function useGreeting() {
  const language = useLanguage();
  const name = useAppSelector(getName);
  const nameTh = useAppSelector(getFirstNameTh);
  const unitholders = useAppSelector((state) => state.auth.unitholders);
  const identification = useAppSelector((state) => state.profileReducer.personalDetails?.identification);
  return greeting({ name, nameTh, unitholders, identification }, language);
}

/** Says hello, and when the customer was here before. */
export function UserGreeting({ geetingTextStyle }: { geetingTextStyle?: StyleProp<TextStyle> }) {
  const t = useText();
  const lastLogin = useAppSelector((state) => state.settingsReducer.lastLogin);
  return (
    <View>
      <AppText type="t14" numberOfLines={1} style={geetingTextStyle}>
        {useGreeting()}
      </AppText>
      <AppText type="t10" numberOfLines={2} style={[styles.lastLogin, geetingTextStyle]}>
        {lastLogin ? `${t(lastLoginTexts[1])} ${t(lastLogin)}` : ' '}
      </AppText>
    </View>
  );
}

/** The customer's name over the risk level. Both shrink to fit their line. */
export function UserStatus({ color = tone.ink }: { color?: string }) {
  const t = useText();
  const thai = useLanguage() === 'thai';
  const name = useAppSelector(thai ? getFirstNameTh : getName);
  const loading = useAppSelector((state) => state.reducerRiskQuiz.loading);
  const level = riskLevelTexts[useAppSelector(getRiskLevel) as keyof typeof riskLevelTexts];
  const line = { numberOfLines: 1, adjustsFontSizeToFit: true, style: { color } };
  return (
    <View style={styles.status}>
      <AppText type="b16" {...line}>
        {name && t(lastLoginTexts[0]) + name}
      </AppText>
      {loading ? (
        <Ring size={size(16)} color={color} />
      ) : (
        <AppText type="t12" {...line}>
          {level && t(level)}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  avatarPlace: { minHeight: heightPercentageToDP(10), justifyContent: 'center' },
  avatar: { width: size(43), height: size(43), borderRadius: size(17), resizeMode: 'cover' },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  lastLogin: { color: tone.grey, letterSpacing: -0.5 },
  status: { flexShrink: 1 },
});
