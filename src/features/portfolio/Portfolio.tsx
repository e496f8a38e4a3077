import { useAppSelector } from '@/store/hooks';
import SoonPage from '@/ui/SoonPage';
import Dashboard from './Dashboard';
import MultiplePortHome from './MultiplePortHome';

/** What the customer holds: mutual funds, a provident fund, or the way to both. */
export default function Portfolio() {
  const hasMutualFunds = useAppSelector((state) => state.auth.unitholderMF !== '');
  const hasProvidentFund = useAppSelector(({ auth }) => auth.unitholderPVD !== '' || auth.convertedCustomer);
  if (!hasProvidentFund) return <Dashboard />;
  return hasMutualFunds ? <MultiplePortHome /> : <SoonPage />;
}
