/*
 * Draws the page of one fund. The fund comes with the route, but a record with the same number in
 * the store's list takes its place, and an error page appears when there is neither.
 * `fromDashboard` and `buysOnItsOwnPage` then decide between the holding block, the short figures,
 * the cart slider and the buy button. Details and first orders wait for a second, deferred render,
 * so the top can appear sooner. Mounting the details also sends the requests for holdings and for
 * the risk check, on whose answer the cart slider later relies.
 */
import { useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import type { Fund, Holding } from '@/services/types';
import { FundSearch, mapFundInfo as texts } from '@/shared/texts/funds';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getPortfolioSelector, getUnitholderId } from '@/store/selectors';
import { getPortfolioForSpecificFund, isFund } from '@/store/slices/dashboard';
import { receiveFundHoldings } from '@/store/slices/funds';
import { Box } from '@/ui/Box';
import { legalDocuments } from '@/ui/documents/legalDocuments';
import ErrorMessageBack from '@/ui/ErrorMessageBack';
import { DocumentsList, useFundDocuments } from '@/ui/fund/DocumentsList';
import { FundDetailAccordion } from '@/ui/fund/FundDetailAccordion';
import { FundPageHead } from '@/ui/fund/FundPageHead';
import { useClosingWithLanguage } from '@/ui/fund/useClosingWithLanguage';
import { ParallaxHeaderScroll } from '@/ui/ParallaxHeaderScroll';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { SwitchButton } from '@/ui/Segmented';
import { size, widthPercentageToDP } from '@/ui/theme';
import { buyFund, checkRisk, isForSale } from './FundInfoBuying';
import { FundInfoCart } from './FundInfoCart';
import { buysOnItsOwnPage, ShortInfo, TabFigures } from './FundInfoFigures';
import { FundInfoHolding } from './FundInfoHolding';
import { FundInfoFirstOrders } from './FundInfoOrders';

const buyTexts = { english: 'Buy fund', thai: 'ซื้อกองทุนนี้' };

/**
 * Declared as if complete, but the page reads them as `Partial`, with `{}` when the route has
 * none. Any of them can therefore be absent at run time, and code that uses them must cope with
 * `undefined`.
 */
interface Params {
  fund: Fund;
  /** The customer holds the fund and comes from the portfolio, which tells what it is worth. */
  fromDashboard: boolean;
  /**
   * Only the value 'dashboard' matters here: it hides the buy button, independently of
   * `fromDashboard`.
   */
  screen: string;
  /**
   * This and the next figures only fill in for the holding until the store has its own.
   */
  nav: number;
  costInvested: number;
  numberOfUnits: number;
  marketValue: number;
  profitLoss: number;
  profitPercent: number | null;
  /** A savings plan has just been set up from here. */
  rspEnabled: boolean;
  /** The fund lies in the cart with this amount. */
  isSelected: boolean;
  /**
   * Becomes the starting value of the slider in `FundInfoCart`.
   */
  amount: number;
  fromCart: boolean;
}

/** One fund, as the page that led here knows it, or newer. */
export default function FundInfo({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const all = useAppSelector((state) => state.dashboardReducer.allFunds);
  const given = params?.fund;
  // If the route brings fund 48 and the list has a record 48, the one from the list is shown, and
  // a later change of the list reaches the open page. If the list doesn't have it, the route's
  // fund stays.
  const fund = useMemo(() => {
    const isIt = isFund(given?.fund_no);
    return all.find(({ fund_no }) => isIt(fund_no)) ?? given;
  }, [all, given]);
  if (!fund) return <ErrorMessageBack route={{ params: { messages: t(FundSearch[2]) } }} />;
  // The key ties the page's state to the fund number. Another fund mounts a new page, with its own
  // slider amount, selected half and opening requests, while a newer record of the same fund keeps
  // them all.
  return <FundPage key={fund.fund_no} fund={fund} params={params ?? {}} />;
}

function FundPage({ fund, params }: { fund: Fund; params: Partial<Params> }) {
  const t = useText();
  // The tap is answered with what stands at the top; the rest follows at once.
  const isWhole = useDeferredValue(true, false);
  // Three answers are told apart below: a number, `null` for no account, and `undefined` for not
  // known yet. `null` makes the button look off, while `undefined` shows it busy as long as the
  // profile is being asked for.
  const account = useAppSelector(getUnitholderId);
  const isAsking = useAppSelector((state) => state.profileReducer.asksAgain);
  const known = useAppSelector(getPortfolioSelector(fund.fund_no));
  useClosingWithLanguage();

  // The order matters: `known` is spread last, so its fields win over those of the route. When the
  // store knows nothing of the holding, spreading it adds nothing and the route's figures remain.
  const holding: Partial<Holding> = {
    amount: params.marketValue,
    costInvest: params.costInvested,
    navPrice: params.nav,
    unit: params.numberOfUnits,
    profitLoss: params.profitLoss,
    profitPercent: params.profitPercent,
    ...known,
  };
  // The slider and the buy button exclude each other through `buysOnItsOwnPage`.
  // `FundInfoFirstOrders` is left out for a fund from the portfolio because `FundInfoHolding`
  // already lists its orders.
  return (
    <ParallaxHeaderScroll source={{ uri: fund.fund_photo_url }} renderTopContent={() => <FundPageHead fund={fund} />}>
      <Box style={styles.content}>
        {params.fromDashboard ? (
          <FundInfoHolding
            fund={fund}
            holding={holding}
            hasNewPlan={params.rspEnabled}
            onTopUp={() => buyFund(fund, true)}
          />
        ) : (
          <ShortInfo fund={fund} />
        )}
        {!buysOnItsOwnPage && !params.fromDashboard && (
          <FundInfoCart fund={fund} amount={params.amount} isSelected={params.isSelected} fromCart={params.fromCart} />
        )}
        {buysOnItsOwnPage && params.screen !== 'dashboard' && (
          <PrimaryButton
            content={t(buyTexts)}
            // The press says why, or asks for an account that isn't known yet.
            looksOff={account === null || !isForSale(fund)}
            busy={account === undefined && isAsking}
            onPress={() => buyFund(fund)}
            style={styles.buy}
          />
        )}
        {isWhole && !params.fromDashboard && <FundInfoFirstOrders fund={fund} />}
        {isWhole && <FundDetails fund={fund} isHeld={params.fromDashboard} />}
      </Box>
    </ParallaxHeaderScroll>
  );
}

const details = { english: 'Fund details', thai: 'รายละเอียดกองทุน' };

/** Two halves: what the fund is, and what it has earned. */
function FundDetails({ fund, isHeld }: { fund: Fund; isHeld?: boolean }) {
  const t = useText();
  const [detailsSelected, selectDetails] = useState(true);
  const documents = [...useFundDocuments(fund), ...useTaxGuide(fund)];
  // Called here and not in `FundPage`, so the requests leave only once the deferred part has
  // mounted.
  useOpening(fund, isHeld);
  return (
    <>
      <SwitchButton
        label={t(details)}
        labels={{ information: t(texts.fundInfo_information), performance: t(texts.fundInfo_performance) }}
        detailsSelected={detailsSelected}
        onPress={(kind) => selectDetails(kind === 'information')}
        style={styles.halves}
      />
      <TabFigures fund={fund} ofPerformance={!detailsSelected} isHeld={isHeld} />
      <FundDetailAccordion fund={fund} detailsSelected={detailsSelected} />
      <DocumentsList documentsList={documents} />
    </>
  );
}

/** Asks for what the page shows beyond the fund itself. */
function useOpening(fund: Fund, isHeld?: boolean) {
  const dispatch = useAppDispatch();
  const open = () => {
    const { fund_no, fund_code, fund_category } = fund;
    // Only a held fund has portfolio figures to refresh.
    if (isHeld) dispatch(getPortfolioForSpecificFund(fund_no));
    dispatch(receiveFundHoldings(fund_no));
    // Also notes this fund as the one that was checked, without which `riskOf` would give the cart
    // no answer for it.
    checkRisk(fund);
    analytics.sale('view_item', { items: [{ item_name: fund_code?.[0], item_category: fund_category }] });
  };
  // The ref keeps the function of the first render, so the effect runs on mount alone. A newer
  // record of the same fund repeats neither the requests nor the analytics event.
  const first = useRef(open);
  useEffect(() => first.current(), []);
}

/** The guide to tax saving, where it concerns the fund. */
function useTaxGuide({ fund_category }: Fund) {
  const t = useText();
  // Both hooks run before the category is looked at, so their order stays the same for every fund.
  const source = legalDocuments[useLanguage()].ltfRMF;
  // One match is enough, and a fund without a category gives `undefined` for both, hence an empty
  // list that adds nothing to the documents.
  const concerns = ['LTF-RMF-SSF', 'กองทุนตราสารทุน'].some((category) => fund_category?.includes(category));
  return concerns ? [{ id: 4, title: t(texts.SSF_RMF_investment_guide), source }] : [];
}

const styles = StyleSheet.create({
  content: { marginTop: size(24), paddingHorizontal: size(24) },
  buy: { alignSelf: 'center', width: widthPercentageToDP(85), minHeight: size(58), marginTop: size(24) },
  halves: { alignSelf: 'center', width: widthPercentageToDP(85), marginVertical: size(16) },
});
