import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { PvdMainFund } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useAppSelector } from '@/store/hooks';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { FundList } from '../FundList';
import { type Begun, type BegunOfSeveral, plansOf } from './planChange';

const texts = textTable({
  title: ['Select Fund', 'เลือกกอง'],
  lead: ['Select Fund', 'เลือกกองทุน'],
});

/** Which of several main funds gets another plan. */
export default function SelectFund({ route: { params = {} } }: PageProps<Pick<Begun, 'PVD_portfolio'>>) {
  const known = useAppSelector(({ dashboardReducer }) => dashboardReducer.pvd_portfolio);
  const portfolio = known ? known.api_portfolio.data : params.PVD_portfolio;
  const work = useFundWork(async ({ fund_No, fund_Name_TH, fund_Name_EN }: PvdMainFund) => {
    await askFund(pvdChangePaths.rebalance.inquirySwitchingType, { fund_No });
    const plans = plansOf(portfolio, fund_No);
    const begun: Partial<BegunOfSeveral> = {
      PVD_portfolio: params.PVD_portfolio,
      policy_data_New1: portfolio?.policy_New,
      policy_data_Current1: portfolio?.policy_Current,
      fund_No,
      fundnameTH: fund_Name_TH,
      fundnameEN: fund_Name_EN,
      total: plans?.totalAmount ?? 0,
      planCode_Current_TH: plans?.planCode_Current_TH ?? '',
      planCode_Current_EN: plans?.planCode_Current_EN ?? '',
      planCode_New_TH: plans?.planCode_New_TH ?? '',
    };
    return ['PVD_Change_Investment_Multiple_step_2', begun];
  });
  return <FundList steps={[1, 4]} title={texts.title} lead={texts.lead} work={work} />;
}
