/*
 * Shows the closing notice of the assessment, with one button back to the tab that fits where it
 * began and one to the fund list. When the route says `skip`, an effect also keeps the level
 * already in the store and reports the assessment as completed; otherwise arriving here changes
 * nothing.
 */
import { useEffect } from 'react';
import success from '@/assets/pictures/notice-success';
import { goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { keepRiskLevel } from '@/services/riskLevel';
import { store } from '@/store';
import { useAppDispatch, useText } from '@/store/hooks';
import { getRiskLevel } from '@/store/selectors';
import { requestFundsFromFilter, setFundListMenu } from '@/store/slices/funds';
import { completedRiskAssessment } from '@/store/slices/global';
import { receiveUserRiskProgress } from '@/store/slices/onboarding';
import { NoticePage } from '@/ui/NoticePage';

const texts = {
  title: {
    english: 'Congratulations!\nYou have completed\nyour risk assessment',
    thai: 'ยินดีด้วย!\nท่านได้ทำแบบประเมิน\nความเสี่ยงสำเร็จแล้ว',
  },
  ok: { english: 'Ok', thai: 'ตกลง' },
  funds: { english: 'See funds for your level', thai: 'ดูกองทุนตามระดับของท่าน' },
};

interface Params {
  /** Where the assessment was started: it leads back there. */
  screen: string;
  customerType: string;
  /** The customer keeps the level they have. */
  skip: boolean;
}

/**
 * 'auto_risk' leads to Portfolio only together with the type 'PVD'. With another type it ends at
 * Feed, as does a missing or unknown `screen`.
 */
const tabOf = ({ screen, customerType }: Partial<Params>) => {
  if (screen === 'portfolio' || (screen === 'auto_risk' && customerType === 'PVD')) return 'Portfolio';
  if (screen === 'cart') return 'Cart';
  return screen === 'setting' ? 'Settings' : 'Feed';
};

/** The assessment is done, or the level that the customer has goes on. */
export default function RiskSuccess({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { skip } = params;
  useEffect(() => {
    if (!skip) return;
    // Read straight from the store and not through a hook, so that a later change of the level
    // doesn't run the effect again.
    const state = store.getState();
    const level = getRiskLevel(state);
    if (!level) return;
    // Not waited for, and a failure is dropped: both dispatches follow either way.
    keepRiskLevel(String(level)).catch(() => {});
    dispatch(completedRiskAssessment());
    dispatch(receiveUserRiskProgress());
  }, [skip, dispatch]);
  const leave = () => goToTab(tabOf(params));
  const listFunds = () => {
    dispatch(setFundListMenu(3));
    // The filter is read at the press, after the dispatch above, so the request carries its
    // current value.
    dispatch(requestFundsFromFilter({ categories: store.getState().fundsReducer.filteredValue }));
    goToTab('Funds');
  };
  return (
    <NoticePage
      picture={success}
      title={t(texts.title)}
      action={{ content: t(texts.ok), onPress: leave }}
      second={{ content: t(texts.funds), onPress: listFunds }}
    />
  );
}
