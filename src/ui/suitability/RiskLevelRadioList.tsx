/*
 * Offers one risk level as a radio button that unfolds its figures when chosen. The choice lives
 * with the caller: a tap is recorded, then its id goes to `selectItem`, and the row changes once
 * `currentId` comes back equal to that id.
 */
import { StyleSheet, View } from 'react-native';
import { tapEvent } from '@/services/activity';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { Picture } from '../pictures/Picture';
import { TapArea } from '../TapArea';
import { radius, size, tone } from '../theme';
import { LevelFigures } from './LevelFigures';
import type { RiskLevelChoice } from './riskLevelChoices';

interface Props {
  /**
   * One level; the caller draws this component once for each level on offer.
   */
  item: RiskLevelChoice;
  /** Of the chosen level. */
  currentId?: number | null;
  /**
   * Called on every tap, also on the level already chosen.
   */
  selectItem: (id: number) => void;
}

/** A risk level to choose. The chosen one tells what it means. */
export function RiskLevelRadioList({ item: { id, title, image, data }, currentId, selectItem }: Props) {
  const t = useText();
  // Null or undefined equals no id, so nothing is chosen at first.
  const chosen = id === currentId;
  const select = () => {
    // Takes the English title in lower case, so the record is the same in both languages.
    tapEvent('tap_input', {
      section: 'new to pvd suitabilities flow',
      screen: 'new to pvd risk level',
      element: title.english.toLowerCase(),
      type: 'radio',
      more: { element_value: true },
    });
    selectItem(id);
  };
  // `chosen` stands after `pressed`, so the chosen row stays blue while held.
  return (
    <View style={styles.card}>
      <TapArea
        role="radio"
        aria-checked={chosen}
        often
        onPress={select}
        style={(pressed) => [styles.row, pressed && styles.pressed, chosen && styles.chosen]}
      >
        <View style={styles.image}>
          {chosen ? (
            <Icon name="tick-ring" size={size(32)} color={tone.white} />
          ) : (
            <Picture of={image} width={size(48)} />
          )}
        </View>
        <AppText type="b18" style={[styles.title, chosen && styles.onBlue]}>
          {t(title)}
        </AppText>
      </TapArea>
      {chosen && (
        <View style={styles.figures}>
          <LevelFigures data={data} />
        </View>
      )}
    </View>
  );
}

/**
 * The 48 wide `image` box centres both the 32 wide tick and the picture, so the title stays in
 * place when the level is chosen. The card hides its overflow to cut the blue row to its round
 * corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.card, backgroundColor: tone.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(16), minHeight: size(64), paddingHorizontal: size(16) },
  pressed: { backgroundColor: tone.sky },
  chosen: { backgroundColor: tone.blue },
  image: { width: size(48), alignItems: 'center' },
  title: { flex: 1 },
  onBlue: { color: tone.white },
  figures: { padding: size(16) },
});
