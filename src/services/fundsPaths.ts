import { framePaths } from './authPaths';
import { again } from './paths';

const funds = '/funds/api/v1';

/** The paths of the fund service. All of them are reads. */
export const fundsPaths = {
  searchFundsByFundCategory: again(`${funds}/searchFundsByFundCategory?active=1`),
  searchFundsByFundName: again(`${funds}/searchFundsByFundName`),
  searchFundsByFundCode: framePaths.searchFundsByFundCode,
  getFundByFundNoEndpoint: again(`${funds}/getFundByFundNo/`),
  getTopHoldingByFundNo: again(`${funds}/getTopHoldingByFundNo/`),
  FundNAV_History: again(`${funds}/getFundGraph`),
  getFundsName: again(`${funds}/getFundsName`),
  /** Among these a customer of the earlier systems picks the one they hold. */
  getFundsList_URL: again(`${funds}/convert_customer/fundsList`),
  getUniqueFundCategory: again(`${funds}/getUniqueFundCategory`),
  getFundRecommendTag: again(`${funds}/getSearchRecommendList`),
  searchRecommendFundList: again(`${funds}/searchRecommendFundList/`),
  /** The model portfolio of a risk level. */
  getAssetAllocation: again(`${funds}/simpleAdvisory_detail`),
} as const;
