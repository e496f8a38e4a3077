/*
 * Offers two cards, one for Thais and one for foreigners, and passes each tap straight to the
 * caller's callback. It keeps no state and leaves all navigation to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { BluePage } from '../BluePage';
import { ChoiceCard } from '../ChoiceCard';
import { Flag } from '../pictures/Flag';
import { radius, size, tone } from '../theme';

interface Props {
  onThai: () => void;
  onForeigner: () => void;
  onLeave: () => void;
}

/** Whether somebody can be known by an ID card. */
export function NationalityPage({ onThai, onForeigner, onLeave }: Props) {
  const t = useText();
  const flag = (
    <View style={styles.flag}>
      <Flag of="th" size={size(56)} />
    </View>
  );
  return (
    <BluePage isForm isLarge title={t(mapOnboarding.whatNationality)} leave={{ onPress: onLeave }}>
      <View style={styles.cards}>
        <ChoiceCard picture={flag} title={t(mapOnboarding.thai)} onPress={onThai} />
        <ChoiceCard icon="globe" title={t(mapOnboarding.foreigner)} onPress={onForeigner} />
      </View>
    </BluePage>
  );
}

/**
 * The shadow has no offset and no blur, only a spread of one pixel, so it draws a thin ring around
 * the flag. Unlike a border it takes no room in the layout.
 */
const styles = StyleSheet.create({
  cards: { gap: size(8), marginTop: size(24) },
  flag: { borderRadius: radius.full, boxShadow: `0 0 0 1px ${tone.line}` },
});
