import { View } from 'react-native';
import { useAppSelector } from '@/store/hooks';
import { getUnitholderMF, getUnitholderPVD } from '@/store/selectors';
import { useUnknown } from '@/ui/account/useUnknown';
import { tone } from '@/ui/theme';
import Dashboard from './Dashboard';
import MultiplePortHome from './MultiplePortHome';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { PortfolioTopPanel } from './PortfolioTopPanel';
import PvdPortfolio from './PvdPortfolio';

/** What the customer holds: mutual funds, a provident fund, or the way to both. */
export default function Portfolio() {
  const mutualFunds = useAppSelector(getUnitholderMF);
  const hasProvidentFund = useAppSelector((state) => getUnitholderPVD(state) || state.auth.convertedCustomer);
  const unknown = useUnknown([getUnitholderMF, getUnitholderPVD], { skeleton: <PortfolioSkeleton /> });
  if (unknown) {
    return (
      <View style={{ flex: 1, backgroundColor: tone.page }}>
        <PortfolioTopPanel />
        {unknown}
      </View>
    );
  }
  if (!hasProvidentFund) return <Dashboard />;
  return mutualFunds ? <MultiplePortHome /> : <PvdPortfolio />;
}
