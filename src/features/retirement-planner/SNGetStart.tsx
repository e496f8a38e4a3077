/*
 * Finds out the provident fund balance before it lets the customer start a plan, and passes it on
 * to the first step. findBalance looks in the store first and asks the service when the store has
 * no portfolio. The page shows a ring while it waits, a retry when no answer could be had, and the
 * start button once there is one, even an answer without an amount.
 */
import { useRef } from 'react';
import retirement from '@/assets/pictures/notice-retirement';
import { back, go } from '@/navigation/go';
import { askPvdPortfolio, askUnitholders } from '@/services/pvd/providentFund';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { getUnitholderPVD } from '@/store/selectors';
import { setPvdLoadingFail } from '@/store/slices/dashboard';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { PageTrouble } from '@/ui/PageTrouble';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';

const texts = textTable({
  title: ['Retirement Planning', 'วางแผนทางการ\u2060เงินเพื่อการเกษียณ'],
  text: ['Plan your retirement\nwith Varnel’s planning tool', 'วางแผนชีวิตหลังเกษียณ\nด้วยโปรแกรมวางแผนเกษียณ'],
  start: ['Get started', 'เริ่มเลย'],
});

/**
 * What the customer has in the provident fund: without it a plan would be wrong. Undefined when nobody can say, and no amount
 * for who is no member. The accounts are asked for as well, until they have been answered.
 */
async function findBalance(accounts: { areKnown: boolean }): Promise<{ totalAmount?: number } | undefined> {
  const asked = accounts.areKnown
    ? undefined
    : askUnitholders().then(({ data }) => {
        // Stays false after a failed answer, so that a retry asks again. The ref in the page keeps
        // this mark from one try to the next.
        accounts.areKnown = data !== undefined;
      });
  // The wait is needed only while the store doesn't know the membership; otherwise the request
  // runs on beside the rest.
  if (getUnitholderPVD(store.getState()) === undefined) await asked;
  const { pvd_portfolio } = store.getState().dashboardReducer;
  if (pvd_portfolio) return { totalAmount: pvd_portfolio.api_portfolio.data.totalAmount };
  const member = getUnitholderPVD(store.getState());
  // Null means no member, which is an answer and lets the plan start; undefined means not known,
  // which leads to the retry.
  if (!member) return member === null ? {} : undefined;
  const { portfolio, answer } = await askPvdPortfolio();
  if (portfolio) return { totalAmount: portfolio.totalAmount };
  if (answer.noAccess?.isStranger) return {};
  store.dispatch(setPvdLoadingFail(true));
  return undefined;
}

/** The planner's door for who has no plan yet. */
export default function SNGetStart() {
  const t = useText();
  const accounts = useRef({ areKnown: false });
  const { answer: balance, retry } = useAnswer('balance', () => findBalance(accounts.current));
  if (!balance) {
    return (
      <Screen
        ground="blue"
        header={<Header stepBarEnabled={false} ofForm onLeftPress={back} />}
        style={{ alignItems: 'center', justifyContent: 'center' }}
      >
        {balance === null ? <PageTrouble onBlue onRetry={retry} /> : <Ring size={size(48)} color={tone.white} />}
      </Screen>
    );
  }
  return (
    <NoticePage
      picture={retirement}
      title={t(texts.title)}
      text={t(texts.text)}
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      action={{
        content: t(texts.start),
        // For who is no member the spread adds no totalAmount, and the provident fund step then
        // starts from the last plan's balance.
        onPress: () => go('SNVLpersonal_info', { message: 'first time', ...balance }),
      }}
    />
  );
}
