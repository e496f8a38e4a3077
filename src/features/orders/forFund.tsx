import type { ReactNode } from 'react';
import type { PageProps } from '@/navigation/pages';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Id } from '@/services/types';
import { FundSearch } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import ErrorMessageBack from '@/ui/ErrorMessageBack';

/** The record of a switch names both of its funds. */
type Named = Fund & { toFundNo?: Id };

/** Makes a page that is opened for funds, named by these parameters. Without their numbers there is nothing to order. */
export const forFund =
  <Params extends object>(names: readonly (keyof Params)[], Page: (params: Params) => ReactNode) =>
  ({ route: { params } }: PageProps<Params>) => {
    const t = useText();
    const isWhole = names.every((name) => {
      const fund = params?.[name] as Named | undefined;
      return (fundNumber(fund) ?? fund?.toFundNo) !== undefined;
    });
    if (!isWhole) return <ErrorMessageBack route={{ params: { messages: t(FundSearch[2]) } }} />;
    return <Page {...(params as Params)} />;
  };
