import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import warning from '@/assets/pictures/notice-warning';
import { go } from '@/navigation/go';
import { onReturn } from '@/platform/onReturn';
import type { PortfolioSummary } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getMemberCode, getUnitholderMF, getUnitholderPVD } from '@/store/selectors';
import { requestPortfolioSummary } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Tag } from '@/ui/Tag';
import { edge, size, tone } from '@/ui/theme';
import { PortfolioDonutChart } from './PortfolioDonutChart';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { PortfolioTopPanel } from './PortfolioTopPanel';
import { MarketValue, Profit, Share } from './Position';
import { dashboard } from './texts';

const texts = textTable({
  number: ['Unitholder No.: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
  share: ['Investment Proportion', 'สัดส่วนการลงทุนในพอร์ต'],
  value: ['Market Value (THB)', 'มูลค่าปัจจุบัน (บาท)'],
  rounded: [
    '*Percentage of investment proportion is rounded. It might affect values\nnot equal to exact 100%',
    '*ตัวเลขสัดส่วนการลงทุนมีการปัดทศนิยม\nอาจทำให้ผลรวมของทุกสัดส่วนมีมากกว่าหรือน้อยกว่า 100%',
  ],
  sorry: ['Sorry', 'ขออภัย'],
  failed: ['Connection Error\nPlease try again.', 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง'],
  again: ['Try again', 'ลองอีกครั้ง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

type Account = PortfolioSummary['data'][number];

/** The accounts that the customer is known to have and the summary doesn't tell of: what they are worth is unknown. */
function useUntold(told: readonly Account[] = []): Account[] {
  const mutual = useAppSelector(getUnitholderMF);
  const code = useAppSelector(getMemberCode);
  const member = useAppSelector(getUnitholderPVD) && (code || '-');
  return [
    { accountType: 'MF', name_th: 'กองทุนรวม', name_en: 'Mutual Fund', unitholder_id: mutual ?? '' },
    { accountType: 'PVD', name_th: 'กองทุนสำรองเลี้ยงชีพ', name_en: 'Provident Fund', unitholder_id: member ?? '' },
  ].filter((known) => known.unitholder_id && !told.some(({ accountType }) => accountType === known.accountType));
}

/** All that the customer holds, with a card for each portfolio. It is asked for anew with every visit. */
export default function MultiplePortHome() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { portfolioSummary: summary, summaryLoading } = useAppSelector((state) => state.dashboardReducer);
  const untold = useUntold(summary?.data);
  const isWhole = untold.length === 0 && !summary?.data.some(({ totalAmout }) => totalAmout == null);
  const error = useAppSelector(requestPortfolioSummary.error);
  const load = useCallback(() => {
    setClosed(false);
    dispatch(requestPortfolioSummary());
  }, [dispatch]);
  // What has failed during the visit before is not told again.
  const [hasAsked, setAsked] = useState(false);
  const [isClosed, setClosed] = useState(false);
  useFocusEffect(
    useCallback(() => {
      load();
      setAsked(true);
      const stop = onReturn(load);
      return () => {
        stop();
        setAsked(false);
      };
    }, [load]),
  );
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PortfolioTopPanel />
      <AppText type="b20" role="heading" style={styles.title}>
        {t(dashboard[9])}
      </AppText>
      {summary ? (
        <>
          <PortfolioDonutChart
            data={summary.chart}
            colorList={summary.color ?? []}
            label={summary}
            isUnknown={!isWhole}
          />
          <View style={styles.cards}>
            {[...summary.data, ...untold].map((portfolio) => (
              <PortfolioCard key={portfolio.accountType} portfolio={portfolio} isShare={isWhole} />
            ))}
          </View>
          <AppText style={styles.rounded}>{t(texts.rounded)}</AppText>
        </>
      ) : summaryLoading ? (
        <PortfolioSkeleton several />
      ) : (
        hasAsked && (
          <>
            <View style={styles.cards}>
              {untold.map((portfolio) => (
                <PortfolioCard key={portfolio.accountType} portfolio={portfolio} />
              ))}
            </View>
            {isClosed && <PageTrouble small onRetry={load} />}
          </>
        )
      )}
      <Dialog
        visible={hasAsked && error !== undefined && !isClosed}
        picture={<Picture of={warning} on="white" width={size(120)} />}
        title={t(texts.sorry)}
        text={t(texts.failed)}
        actions={
          <>
            <PrimaryButton content={t(texts.again)} onPress={load} />
            <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={() => setClosed(true)} />
          </>
        }
      />
    </ScrollView>
  );
}

function open(accountType: string) {
  if (accountType === 'MF') go('Dashboard', { fromMultiplePort: true });
  if (accountType === 'PVD') go('PVD_Portfolio', { fromMultiplePort: true, param: 'multipage' });
}

/** The arrow says that the whole card leads on. Its part of the whole is unknown where that is. */
function PortfolioCard({ portfolio, isShare }: { portfolio: Account; isShare?: boolean }) {
  const t = useText();
  const { totalAmout: amount, profitLoss, profitLossPercent } = portfolio;
  const name = t({ english: portfolio.name_en, thai: portfolio.name_th });
  return (
    <Card onPress={() => open(portfolio.accountType)}>
      <View style={styles.head}>
        <AppText type="b18" style={styles.name}>
          {name}
        </AppText>
        <View style={styles.arrow}>
          <Icon name="right" size={size(24)} color={tone.blue} />
        </View>
      </View>
      <AppText type="t12" style={{ color: tone.grey }}>
        {t(texts.number) + (portfolio.unitholder_id || '-')}
      </AppText>
      <View style={styles.rows}>
        <View style={[styles.row, styles.tag]}>
          <Tag kind="held">{name}</Tag>
          <AppText type="t12" style={{ color: tone.grey }}>
            {t(texts.value)}
          </AppText>
        </View>
        <View style={styles.row}>
          <AppText type="t12" style={styles.label}>
            {t(texts.share)}
          </AppText>
          <MarketValue>{amount ? formatMoney(amount) : '-'}</MarketValue>
        </View>
        <View style={[styles.row, styles.last]}>
          <Share color={portfolio.color} ratio={isShare ? portfolio.ratio : undefined} />
          {profitLoss ? (
            <Profit
              amount={profitLoss}
              percent={profitLossPercent == null ? undefined : formatMoney(profitLossPercent)}
            />
          ) : (
            <AppText type="b14" style={{ color: tone.gainHeld }}>
              -
            </AppText>
          )}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { paddingBottom: size(24) },
  title: { marginTop: size(-10), marginBottom: size(10), textAlign: 'center' },
  cards: { gap: size(8), marginTop: size(16), paddingHorizontal: edge },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { flex: 1 },
  /** Its line, not its box, ends at the column. */
  arrow: { marginRight: size(-8) },
  rows: { marginTop: size(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: size(8) },
  /** Nearer together, both cards stand below the ring without scrolling. */
  tag: { marginBottom: size(-4) },
  last: { marginVertical: size(-4) },
  label: { flexShrink: 1, color: tone.grey },
  rounded: { marginTop: size(16), marginHorizontal: edge, color: tone.loss, fontSize: size(9), lineHeight: size(16) },
});
