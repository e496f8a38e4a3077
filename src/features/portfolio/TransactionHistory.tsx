import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import emptyState from '@/assets/pictures/notice-empty';
import { back, go } from '@/navigation/go';
import { recordTap } from '@/services/activity';
import { reasonOf } from '@/services/http';
import { allUnitholders } from '@/services/pvd/providentFund';
import type { CustomerAccount, Transaction } from '@/services/types';
import { formatDate } from '@/shared/formats';
import { mapPaymentHistory } from '@/shared/texts/orders';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getTransactionHistory } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { AccountRow, accountTexts } from '@/ui/account/AccountRow';
import { Header } from '@/ui/Header';
import { PageTrouble } from '@/ui/PageTrouble';
import { Picture } from '@/ui/pictures/Picture';
import { Ring } from '@/ui/Ring';
import { GradientBackground } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { useOutOfDate } from '@/ui/useOutOfDate';
import { TransactionHistoryCard } from './TransactionHistoryCard';

type OpenAccount = CustomerAccount & { unitholderId: string };
const isOpen = (account: CustomerAccount): account is OpenAccount => String(account.unitholderId ?? '').length >= 2;

/** The customer's accounts. Undefined while they are asked for, null when that has failed. */
function useAccounts() {
  const [accounts, setAccounts] = useState<OpenAccount[] | null>();
  const load = useCallback(async () => {
    setAccounts(undefined);
    setAccounts((await allUnitholders())?.filter(isOpen) ?? null);
  }, []);
  useEffect(() => void load(), [load]);
  return [accounts, load] as const;
}

/** All orders on mutual funds. Who has accounts chooses one first: a provident fund has a history of its own. */
export default function TransactionHistory() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const [accounts, loadAccounts] = useAccounts();
  const [isChosen, setChosen] = useState(false);
  useEffect(() => {
    dispatch(getTransactionHistory(0));
  }, [dispatch]);
  const showsOrders = isChosen || accounts?.length === 0;
  const leave = () => {
    if (showsOrders) {
      recordTap({
        section: 'transaction history section',
        screen: 'select back button transaction history',
        element: 'icon chevron left',
        type: 'icon',
      });
    }
    back();
  };
  return (
    <GradientBackground>
      <View style={{ paddingTop: top }}>
        <Header stepBarEnabled={false} headerTitle={t(mapPaymentHistory.transHist)} onLeftPress={leave} />
      </View>
      {showsOrders && <Orders />}
      {!showsOrders && accounts && <Accounts accounts={accounts} onMutualFunds={() => setChosen(true)} />}
      {accounts === undefined && <Waits />}
      {accounts === null && <PageTrouble onBlue onRetry={loadAccounts} />}
    </GradientBackground>
  );
}

const Waits = () => <View style={styles.waits}>{useFelt() && <Ring size={size(32)} color={tone.white} />}</View>;

function Accounts({ accounts, onMutualFunds }: { accounts: OpenAccount[]; onMutualFunds: () => void }) {
  const t = useText();
  return (
    <View style={styles.accounts}>
      <AppText type="b16" role="heading" style={styles.heading}>
        {t(accountTexts.heading)}
      </AppText>
      {accounts.map(({ unitholderType, unitholderId }) => (
        <AccountRow
          key={unitholderId}
          type={unitholderType}
          number={unitholderId}
          onPress={unitholderType === 'PVD' ? () => go('transactionHistoryProvidenceFund') : onMutualFunds}
        />
      ))}
    </View>
  );
}

/** By the day they were placed, in the order of the service. */
function byDay(orders: readonly Transaction[]) {
  const days = new Map<string, Transaction[]>();
  for (const order of orders) {
    const day = formatDate(order.transDatetime, 'DD - MM - YYYY');
    days.set(day, [...(days.get(day) ?? []), order]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

function Orders() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { transactionHistory, requestingTransactionHistory, historyFailed } = useAppSelector(
    (state) => state.dashboardReducer,
  );
  // That there was none a while ago says nothing: an order may have been placed since.
  const isUnknown = !transactionHistory?.data.length;
  useOutOfDate(!isUnknown && historyFailed ? reasonOf() : undefined);
  if (isUnknown && historyFailed) {
    return <PageTrouble onBlue onRetry={() => dispatch(getTransactionHistory(0))} />;
  }
  if (isUnknown && requestingTransactionHistory) return <Waits />;
  if (isUnknown) return <TransactionEmptyState />;
  const first = transactionHistory.data[0];
  return (
    <SectionList
      sections={byDay(transactionHistory.data)}
      keyExtractor={({ transNo, transCode }) => `${transNo} ${transCode}`}
      renderSectionHeader={({ section }) => (
        <Line>
          <View style={styles.marker} />
          <AppText type="b14" style={styles.day}>
            {section.title}
          </AppText>
        </Line>
      )}
      renderItem={({ item }) => (
        <Line>
          <View style={styles.card}>
            <TransactionHistoryCard order={item} isOpen={item === first} />
          </View>
        </Line>
      )}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={[styles.orders, { paddingBottom: bottom + size(24) }]}
    />
  );
}

/** A piece of the line that runs down the days. */
const Line = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

function TransactionEmptyState() {
  const t = useText();
  return (
    <View style={styles.empty}>
      <Picture of={emptyState} on="blue" width={size(84)} />
      <AppText type="t18" style={styles.white}>
        {t(mapPaymentHistory.noTransaction)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  heading: { marginBottom: size(8), color: tone.white },
  waits: { alignItems: 'center', marginTop: size(60) },
  accounts: { paddingTop: size(24), paddingHorizontal: '6.4%' },
  empty: { alignItems: 'center', gap: size(24), marginTop: size(60) },
  orders: { paddingTop: size(24), paddingHorizontal: '6.4%' },
  line: {
    marginLeft: size(4),
    paddingLeft: size(16),
    paddingBottom: size(8),
    borderLeftWidth: 1,
    borderLeftColor: tone.white,
  },
  day: { marginTop: size(8), color: tone.white },
  marker: {
    position: 'absolute',
    top: size(16),
    left: size(-4.5),
    width: size(8),
    height: size(8),
    borderRadius: size(4),
    backgroundColor: tone.white,
  },
  card: { flex: 1 },
});
