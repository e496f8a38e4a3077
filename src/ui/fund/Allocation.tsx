import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AllocationRecord, Fund, Id } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Card } from '../Card';
import { Donut } from '../Donut';
import { HtmlText } from '../HtmlText';
import { Segmented } from '../Segmented';
import { BoneRows, Breath, Placeholder } from '../Skeleton';
import { size } from '../theme';

const texts = textTable({
  portfolio: ['Recommended portfolio', 'พอร์ตแนะนำ'],
  plan: ['Investment plan', 'รายละเอียดแผนการลงทุน'],
  funds: ['Fund list', 'รายชื่อกองทุน'],
});

/** One of the parts that a portfolio is made of: its colour in the chart, and its share in percent. */
interface Part {
  color: string;
  ratio: Id;
}

const Dot = ({ color }: Pick<Part, 'color'>) => <View style={[styles.dot, { backgroundColor: color }]} />;

/** Names the parts of the chart above it. */
export function AllocationLegend({ legend }: { legend: readonly (Part & { name_th: string; name_en: string })[] }) {
  const language = useLanguage();
  return (
    <View style={styles.legend}>
      {legend.map(({ color, name_th, name_en, ratio }) => (
        <View key={name_en} style={styles.part}>
          <Dot color={color} />
          <AppText type="t14" numberOfLines={2} style={styles.name}>
            {language === 'thai' ? name_th : name_en}
          </AppText>
          <AppText type="b14">{`${ratio}%`}</AppText>
        </View>
      ))}
    </View>
  );
}

/** Stands where a chart of this size and its legend are on their way. */
export const AllocationSkeleton = ({ width, band }: { width: number; band: number }) => (
  <Placeholder style={styles.bones}>
    <Breath>
      <Donut parts={[]} colors={[]} width={width} band={band} />
    </Breath>
    <BoneRows lines={legendLines} />
  </Placeholder>
);
const legendLines = [[24, 96, 32], [8], [24, 72, 32], [8], [24, 104, 32], [8], [24, 88, 32]] as const;

export type AllocationTab = 'plan' | 'funds';

interface DetailsProps {
  /** Missing while there is no portfolio: the tabs keep their place. */
  chartData?: AllocationRecord['chartData'];
  kind?: ComponentProps<typeof HtmlText>['kind'];
  tab: AllocationTab;
  onTurn: (tab: AllocationTab) => void;
  /** The funds it is made of. */
  children: ReactNode;
}

/** A portfolio in words, and in funds. */
export function AllocationDetails({ chartData, kind, tab, onTurn, children }: DetailsProps) {
  const t = useText();
  const language = useLanguage();
  const html = language === 'thai' ? chartData?.risk_content_th : chartData?.risk_content_en;
  return (
    <>
      <Segmented
        label={t(texts.portfolio)}
        parts={(['plan', 'funds'] as const).map((value) => ({ value, label: t(texts[value]) }))}
        value={tab}
        onChange={onTurn}
      />
      {tab === 'funds' && children}
      {tab === 'plan' && html && (
        <Card>
          <HtmlText kind={kind} html={html} />
        </Card>
      )}
    </>
  );
}

interface FundsProps {
  groups?: readonly (Part & { asset_class_th: string; asset_class_en: string; data: readonly Fund[] })[];
  children: (fund: Fund) => ReactNode;
}

/** The funds of a portfolio under the class that each belongs to. */
export function AllocationFunds({ groups = [], children }: FundsProps) {
  const language = useLanguage();
  return (
    <>
      {groups.map(({ asset_class_th, asset_class_en, ratio, color, data }) => (
        <View key={asset_class_en} style={styles.legend}>
          <View style={styles.part}>
            <Dot color={color} />
            <AppText type="b16" numberOfLines={2} style={styles.name}>
              {`${language === 'thai' ? asset_class_th : asset_class_en} ${ratio}%`}
            </AppText>
          </View>
          {data.map(children)}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  legend: { gap: size(8) },
  part: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
  name: { flex: 1 },
  bones: { gap: size(24) },
});
