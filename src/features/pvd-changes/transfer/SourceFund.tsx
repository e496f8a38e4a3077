/*
 * Lists the main funds and, once one is picked, lets leaveFund decide whether money may leave it
 * and which page follows. The portfolio from the route goes along, since leaveFund takes the
 * fund's lines and plan from it.
 */
import type { PageProps } from '@/navigation/pages';
import type { PvdMainFund, PvdPortfolio } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { refusalTexts } from '@/ui/pvd/refusals';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { FundList } from '../FundList';
import { closeInCapitals } from '../texts';
import { leaveFund } from './leaving';

const texts = textTable({
  title: ['Select Switching Out', 'เลือกกองทุนต้นทาง'],
  lead: ['Select Fund: Switching Out', 'เลือกกองทุนต้นทาง'],
});

/** Which main fund money is to leave. */
export default function SourceFund({ route: { params } }: PageProps<{ PVD_portfolio: PvdPortfolio }>) {
  // The second function supplies this page's own words for a refusal.
  const work = useFundWork(
    (fund: PvdMainFund, all: readonly PvdMainFund[]) => leaveFund(fund, all, params?.PVD_portfolio),
    () => ({ period: refusalTexts.transferPeriod, closePeriod: closeInCapitals }),
  );
  return <FundList steps={[1, 5]} title={texts.title} lead={texts.lead} work={work} />;
}
