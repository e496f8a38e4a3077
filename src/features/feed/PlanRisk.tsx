/*
 * Compares the risk level of a plan with the customer's own level from the store. While useUnknown
 * has something to show, that stands in place of the whole panel. After that a customer with a
 * level sees a verdict in words and colour, and one without is invited to the risk assessment.
 * Both levels stand side by side below in either case.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { riskLevelTexts } from '@/shared/texts/topPanel';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { useUnknown } from '@/ui/account/useUnknown';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Skeleton } from '@/ui/Skeleton';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  first: ['You have to take risk assessment\nbefore start investing.', 'คุณต้องทำแบบประเมินความเสี่ยง\nก่อนการเลือกซื้อกองทุน'],
  start: ['Do the risk assessment', 'ทำแบบทดสอบ'],
  tolerance: ['Investment risk tolerance', 'ระดับความเสี่ยงของแผนการลงทุน'],
  plan: ['Risk of investment plan', 'ความเสี่ยงของแผนการลงทุน'],
  own: ['Your risk level', 'ความเสี่ยงของท่าน'],
});

/**
 * Each entry holds its words next to its colour, so the same object can be handed to t as a text
 * and also colour the verdict and the customer's own level.
 */
const verdicts = {
  higher: { english: 'Higher than your risk level', thai: 'สูงกว่าระดับความเสี่ยงที่ท่านรับได้', color: tone.loss },
  suited: { english: 'Appropriate with your risk level', thai: 'เหมาะสมกับความเสี่ยงที่ท่านรับได้', color: tone.gain },
  lower: { english: 'Lower than your risk level', thai: 'มีความเสี่ยงน้อยกว่าที่ท่านรับได้', color: tone.blue },
};

function Level({ title, level, color }: { title: string; level?: number | null; color: string }) {
  const t = useText();
  // The cast only satisfies the types. A level that is missing or not in the table gives undefined
  // here, and the words in brackets are then left out; a missing level or 0 is shown as a dash.
  const words = riskLevelTexts[level as keyof typeof riskLevelTexts];
  return (
    <View style={styles.level}>
      <AppText type="t12" style={styles.label}>
        {title}
      </AppText>
      <AppText type="b18" style={{ color }}>
        {level || '-'}
      </AppText>
      {words && <AppText type="t12" style={{ color }}>{`(${t(words).toLowerCase()})`}</AppText>}
    </View>
  );
}

/** Holds the risk of a plan against what the customer can accept. */
export function PlanRisk({ level, onAssess }: { level: number; onAssess: () => void }) {
  const t = useText();
  const own = useAppSelector(getRiskLevel);
  const unknown = useUnknown([getRiskLevel], { small: true, skeleton: <Skeleton rows={1} /> });
  // Has to stay below the hooks, which must run in the same order at each render, whether or not
  // the level is known.
  if (unknown) return unknown;
  // A plan of level 5 against an own level of 3 is higher, 3 against 5 is lower, and equal levels
  // are suited. Without an own level there is no verdict, and the view below turns to the
  // invitation.
  const verdict = own ? verdicts[level > own ? 'higher' : level < own ? 'lower' : 'suited'] : undefined;
  return (
    <View style={styles.risk}>
      {verdict ? (
        <View>
          <AppText type="t12" style={styles.label}>
            {t(texts.tolerance)}
          </AppText>
          <AppText type="b16" style={{ color: verdict.color }}>
            {t(verdict)}
          </AppText>
        </View>
      ) : (
        <>
          <AppText type="t14" style={styles.words}>
            {t(texts.first)}
          </AppText>
          <PrimaryButton
            kind="small"
            content={t(texts.start)}
            onPress={() => {
              // Called before the navigation, so that whatever the caller does with the tap comes
              // ahead of the change of page.
              onAssess();
              go('RiskAssessment', { screen: 'feed' });
            }}
          />
        </>
      )}
      <View style={styles.levels}>
        <Level title={t(texts.plan)} level={level} color={tone.blue} />
        <Level title={t(texts.own)} level={own} color={verdict?.color ?? tone.blue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  risk: { gap: size(16), paddingTop: size(16), borderTopWidth: 1, borderTopColor: tone.line },
  label: { color: tone.grey },
  words: { textAlign: 'center' },
  levels: { flexDirection: 'row', gap: size(16) },
  level: { flex: 1 },
});
