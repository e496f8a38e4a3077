import { framePaths } from './authPaths';
import { again } from './paths';

const funds = '/funds/api/v1';

/** The paths of the fund service. All of them are reads. */
export const fundsPaths = {
  searchFundsByFundCategory: again(`${funds}/searchFundsByFundCategory?active=1`, 'list'),
  searchFundsByFundName: again(`${funds}/searchFundsByFundName`, 'list'),
  searchFundsByFundCode: framePaths.searchFundsByFundCode,
  getFundByFundNoEndpoint: again(`${funds}/getFundByFundNo/`, 'list'),
  getTopHoldingByFundNo: again(`${funds}/getTopHoldingByFundNo/`, 'list'),
  FundNAV_History: again(`${funds}/getFundGraph`, 'record'),
  getFundsName: again(`${funds}/getFundsName`, 'list'),
  /** Among these a customer of the earlier systems picks the one they hold. */
  getFundsList_URL: again(`${funds}/convert_customer/fundsList`, 'list'),
  getUniqueFundCategory: again(`${funds}/getUniqueFundCategory`),
  getFundRecommendTag: again(`${funds}/getSearchRecommendList`, 'list'),
  searchRecommendFundList: again(`${funds}/searchRecommendFundList/`, 'list'),
  /** The model portfolio of a risk level. */
  getAssetAllocation: again(`${funds}/simpleAdvisory_detail`, 'list'),
} as const;
