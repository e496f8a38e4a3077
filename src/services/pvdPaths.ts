import { again } from './paths';

const fund = '/pvd/api/v1/B2cPvd';

/** The paths of the provident fund's own service. */
export const pvdPaths = {
  portfolio: again(`${fund}/portfolio_V2`),
  assetHistory: again(`${fund}/assetMemberHistory`),
} as const;
