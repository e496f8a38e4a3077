import { StyleSheet, View } from 'react-native';
import type { PvdOrderRow } from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Card } from '../Card';
import { Icon } from '../Icon';
import { type Fact, Facts } from '../Row';
import { Tag } from '../Tag';
import { shadow, size, tone } from '../theme';

const texts = textTable({ details: ['More details', 'รายละเอียดเพิ่มเติม'] });

type State = Pick<PvdOrderRow, 'statusId' | 'statusDesc_TH' | 'statusDesc_EN'>;

/** What each state looks like; all others wait. */
const kinds: Readonly<Record<string, 'refused' | 'done' | 'ended'>> = {
  2: 'refused',
  3: 'done',
  4: 'ended',
  5: 'done',
};

/** How an order stands, in the fund's own words. */
export function StateTag({ statusId, statusDesc_TH, statusDesc_EN }: State) {
  const t = useText();
  return <Tag kind={kinds[statusId] ?? 'waits'}>{t({ english: statusDesc_EN, thai: statusDesc_TH })}</Tag>;
}

/** One order of a history: how it stands, then the rest. The whole card opens it. */
export function OrderCard({ order, facts, onPress }: { order: State; facts: readonly Fact[]; onPress: () => void }) {
  const t = useText();
  return (
    <Card onPress={onPress} style={styles.card}>
      <StateTag {...order} />
      <Facts facts={facts} />
      <View style={styles.more}>
        <AppText type="b12" style={{ color: tone.deep }}>
          {t(texts.details)}
        </AppText>
        <Icon name="right" size={size(16)} color={tone.deep} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: size(8), ...shadow.lift },
  more: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginTop: size(8) },
});
