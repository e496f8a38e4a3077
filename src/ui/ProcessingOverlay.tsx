import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Ring } from './Ring';
import { MainResponsiveFontSize, moderateScale, tone } from './theme';

interface Props {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Of the ring. */
  color?: string;
}

/** Something is being sent: a ring over whatever lies behind it, which takes no tap meanwhile. */
export function ProcessingOverlay({ text, textStyle, color = 'white' }: Props) {
  const t = useText();
  return (
    <View style={styles.layer}>
      <Ring size={moderateScale(50)} color={color} />
      <AppText style={[styles.text, textStyle]}>{text ?? t(mapOnboarding.pleaseWait)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '8%' },
  text: {
    marginTop: moderateScale(49),
    color: tone.white,
    fontSize: MainResponsiveFontSize.font18,
    lineHeight: moderateScale(30),
    textAlign: 'center',
  },
});
