import type { ReactNode } from 'react';
import type { PageProps } from '@/navigation/pages';
import { fundNumber } from '@/services/fundNumber';
import type { Fund } from '@/services/types';
import { FundSearch } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import ErrorMessageBack from '@/ui/ErrorMessageBack';

/** Makes a page that is opened for funds, named by these parameters. Without their numbers there is nothing to order. */
export const forFund =
  <Params extends object>(names: readonly (keyof Params)[], Page: (params: Params) => ReactNode) =>
  ({ route: { params } }: PageProps<Params>) => {
    const t = useText();
    const isWhole = names.every((name) => fundNumber(params?.[name] as Fund | undefined) !== undefined);
    if (!isWhole) return <ErrorMessageBack route={{ params: { messages: t(FundSearch[2]) } }} />;
    return <Page {...(params as Params)} />;
  };
