/*
 * Lets an investor pick one risk level from DATA and passes it on when the button is pressed. The
 * choice lives here; the parent hears of taps through onSelect and of the final level through
 * onNext, and decides itself where to go. The remaining props go unchanged to SuitabilityPage.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Tap, tapEvent } from '@/services/activity';
import { LanguageRiskAssessment } from '@/shared/texts/risk';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { RiskLevelRadioList } from '@/ui/suitability/RiskLevelRadioList';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { size } from '@/ui/theme';
import { SuitabilityPage } from './SuitabilityPage';

const texts = textTable({
  next: ['Next', 'ดำเนินการต่อ'],
  choose: ['Please choose a risk level', 'กรุณาเลือกระดับความเสี่ยง'],
});

interface Props extends Pick<ComponentProps<typeof SuitabilityPage>, 'riskStep' | 'onLeave'> {
  /** How the reports call the page. */
  known: Pick<Tap, 'section' | 'screen'>;
  /**
   * Receives the level that was tapped, also when that tap takes the choice back, so it does not
   * tell what is currently chosen.
   */
  onSelect?: (level: number) => void;
  onNext: (level?: number) => void;
}

/** The risk that an investor thinks they can take: an assessment begins with it. */
export function LevelChoice({ known, onSelect, onNext, ...head }: Props) {
  const t = useText();
  // Undefined stands for no choice. The button tests it with !level, so a level with the id 0
  // would count as missing too.
  const [level, setLevel] = useState<number>();
  const select = (id: number) => {
    // A second tap on the same level clears it: 3 and then 3 again leaves undefined, while 3 and
    // then 4 leaves 4.
    setLevel(id === level ? undefined : id);
    onSelect?.(id);
  };
  const goOn = () => {
    // The tap is recorded before onNext, which may lead away from the page.
    tapEvent('tap_button', { ...known, element: 'next' });
    onNext(level);
  };
  return (
    <SuitabilityPage {...head}>
      <View role="radiogroup" aria-label={t(LanguageRiskAssessment[0])} style={styles.levels}>
        {DATA.map((item) => (
          <RiskLevelRadioList key={item.id} item={item} currentId={level} selectItem={select} />
        ))}
      </View>
      <AwaitingButton
        content={t(texts.next)}
        missing={!level && { words: t(texts.choose) }}
        onPress={goOn}
        style={Styles.button}
      />
    </SuitabilityPage>
  );
}

const styles = StyleSheet.create({ levels: { gap: size(8) } });
