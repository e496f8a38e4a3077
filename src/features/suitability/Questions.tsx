import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { LanguageRiskAssessment } from '@/shared/texts/risk';
import { useText } from '@/store/hooks';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { RiskLevelRadioList } from '@/ui/suitability/RiskLevelRadioList';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { SuitabilityPage } from '@/ui/suitability/SuitabilityPage';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { size } from '@/ui/theme';

const next = { english: 'Next', thai: 'ดำเนินการต่อ' };
const choose = { english: 'Please choose a risk level', thai: 'กรุณาเลือกระดับความเสี่ยง' };

const known = { section: 'suitability flow', screen: 'select risk level' };

/** The assessment begins with the risk that the customer thinks they can take. */
export default function Questions({ route: { params } }: PageProps<{ screen: string }>) {
  const t = useText();
  const [level, setLevel] = useState<number>();
  useEffect(() => recordScreen(known.section, known.screen), []);
  const select = (id: number) => {
    setLevel(id === level ? undefined : id);
    tapEvent('tap_input', { ...known, element: DATA[id - 1]?.title.english ?? '', type: 'radio' });
  };
  const goOn = () => {
    tapEvent('tap_button', { ...known, element: 'next' });
    activityLog('select risk level : next', level);
    go('PreQuestion', { id: level, screen: params?.screen });
  };
  return (
    <SuitabilityPage riskStep={1}>
      <View role="radiogroup" aria-label={t(LanguageRiskAssessment[0])} style={styles.levels}>
        {DATA.map((item) => (
          <RiskLevelRadioList key={item.id} item={item} currentId={level} selectItem={select} />
        ))}
      </View>
      <AwaitingButton content={t(next)} missing={!level && { words: t(choose) }} onPress={goOn} style={Styles.button} />
    </SuitabilityPage>
  );
}

const styles = StyleSheet.create({ levels: { gap: size(8) } });
