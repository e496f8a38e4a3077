import { useRoute } from '@react-navigation/native';
import { useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { removePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/routes';
import { analytics } from '@/platform/analytics';
import type { Fund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { FundSearch, fundRiskLevelNames, mapFundInfo as texts } from '@/shared/texts/funds';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getPortfolioSelector } from '@/store/selectors';
import {
  getPortfolioForSpecificFund,
  requestPublicValidateRiskLevel,
  requestValidateRiskLevel,
} from '@/store/slices/dashboard';
import { receiveFundHoldings } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { AutoFitText } from '@/ui/AutoFitText';
import { DocumentsList, useFundDocuments } from '@/ui/DocumentsList';
import ErrorMessageBack from '@/ui/ErrorMessageBack';
import { type Figure, Figures } from '@/ui/Figures';
import { FundDetailAccordion } from '@/ui/FundDetailAccordion';
import { hundredths } from '@/ui/fundTableConverters';
import { legal_documents, legal_documents_android } from '@/ui/legalDocuments';
import { ParallaxHeaderScroll } from '@/ui/ParallaxHeaderScroll';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { SwitchButton } from '@/ui/Segmented';
import { TopPanelWithoutUser } from '@/ui/TopPanel';
import { Colors, size, tone, widthPercentageToDP } from '@/ui/theme';
import { useFundBuying } from './FundInfoBuying';
import { FundInfoHolding } from './FundInfoHolding';

const buy = { english: 'Buy fund', thai: 'ซื้อกองทุนนี้' };

interface Params {
  fund: Fund;
  /** The customer holds the fund and comes from the portfolio, which tells what it is worth. */
  fromDashboard: boolean;
  screen: string;
  nav: number;
  costInvested: number;
  numberOfUnits: number;
  marketValue: number;
  profitLoss: number;
  profitPercent: number;
  /** A savings plan has just been set up from here. */
  rspEnabled: boolean;
}

/** One fund, as the page that led here knows it, or newer. */
export default function FundInfo({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const all = useAppSelector((state) => state.dashboardReducer.allFunds);
  const given = params?.fund;
  const fund = useMemo(() => all.find(({ fund_no }) => fund_no === given?.fund_no) ?? given, [all, given]);
  if (!fund) return <ErrorMessageBack route={{ params: { messages: t(FundSearch[2]) } }} />;
  return <FundPage fund={fund} params={params ?? {}} />;
}

function FundPage({ fund, params }: { fund: Fund; params: Partial<Params> }) {
  const t = useText();
  // The tap is answered with what stands at the top; the rest follows at once.
  const isWhole = useDeferredValue(true, false);
  const buyFund = useFundBuying(fund);
  const hasAccount = useAppSelector((state) => Boolean(state.profileReducer.unitholderId));
  const known = useAppSelector(getPortfolioSelector(fund.fund_no));
  useClosingWithLanguage();

  const isForSale =
    hasAccount && fund.can_buy !== false && isNumber(fund.First_lowbuy_val) && isNumber(fund.NAVperUnit);
  const holding = {
    amount: params.marketValue,
    costInvest: params.costInvested,
    navPrice: params.nav,
    unit: params.numberOfUnits,
    profitLoss: params.profitLoss,
    profitPercent: params.profitPercent,
    ...known,
  };
  return (
    <ParallaxHeaderScroll source={{ uri: fund.fund_photo_url }} renderTopContent={() => <Head fund={fund} />}>
      <View style={styles.content}>
        {params.fromDashboard ? (
          <FundInfoHolding fund={fund} holding={holding} hasNewPlan={params.rspEnabled} onTopUp={buyFund} />
        ) : (
          <ShortInfo fund={fund} />
        )}
        {params.screen !== 'dashboard' && (
          <PrimaryButton content={t(buy)} disabled={!isForSale} onPress={buyFund} style={styles.buy} />
        )}
        {isWhole && <FundDetails fund={fund} isHeld={params.fromDashboard} />}
      </View>
    </ParallaxHeaderScroll>
  );
}

/** Two halves: what the fund is, and what it has earned. */
function FundDetails({ fund, isHeld }: { fund: Fund; isHeld?: boolean }) {
  const t = useText();
  const [detailsSelected, selectDetails] = useState(true);
  const documents = [...useFundDocuments(fund), ...useTaxGuide(fund)];
  useOpening(fund, isHeld);
  return (
    <>
      <SwitchButton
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
  const isVisitor = useAppSelector((state) => !state.auth.email);
  const { riskFXStatus: riskFx, score } = useAppSelector((state) => state.reducerRiskQuiz);
  const open = () => {
    const { fund_no, fund_code, fund_category } = fund;
    const order = { fundNo: fund.FundNo ?? fund_no, transCode: 'SUB' };
    if (isHeld) dispatch(getPortfolioForSpecificFund(fund_no));
    dispatch(receiveFundHoldings(fund_no));
    dispatch(
      isVisitor
        ? requestPublicValidateRiskLevel({ ...order, riskFx, riskScore: score })
        : requestValidateRiskLevel(order),
    );
    analytics.event('view_item', { items: [{ item_name: fund_code?.[0], item_category: fund_category }] });
  };
  const first = useRef(open);
  useEffect(() => first.current(), []);
}

/** The fund came in the language of before: the page goes, also from under another one, which stays. */
function useClosingWithLanguage() {
  const { key } = useRoute();
  const language = useLanguage();
  const opened = useRef(language);
  useEffect(() => {
    if (language !== opened.current) removePage(key);
  }, [language, key]);
}

/** The guide to tax saving, where it concerns the fund. */
function useTaxGuide({ fund_category = '' }: Fund) {
  const t = useText();
  const inApp = Platform.OS === 'android' ? legal_documents_android : legal_documents;
  const source = inApp[useLanguage()].ltfRMF;
  const concerns = ['LTF-RMF-SSF', 'กองทุนตราสารทุน'].some((category) => fund_category.includes(category));
  return concerns ? [{ id: 4, title: t(texts.SSF_RMF_investment_guide), source }] : [];
}

const Head = ({ fund }: { fund: Fund }) => (
  <>
    <TopPanelWithoutUser />
    <View style={styles.names}>
      <AppText type="t18" numberOfLines={1} style={styles.category}>
        {fund.fund_category?.trim()}
      </AppText>
      <AutoFitText type="l24" role="heading" textHeight={96} style={styles.white}>
        {fund.fund_name}
      </AutoFitText>
    </View>
  </>
);

const isNumber = (value?: number | string | null) => value != null && value !== '' && !Number.isNaN(Number(value));

const riskOf = ({ risk_level }: Fund): TextEntry =>
  fundRiskLevelNames[risk_level as keyof typeof fundRiskLevelNames] ?? { english: '-', thai: '-' };

/** What is compared first: return, price, least amount and risk. */
function ShortInfo({ fund }: { fund: Fund }) {
  const t = useText();
  const { return03y, NAVperUnit: nav, First_lowbuy_val: least } = fund;
  const figures: Figure[] = [
    {
      label: t(texts.fundInfo_annualizedReturn),
      value: return03y ? `${hundredths(return03y)}%` : '-',
      color: Number(return03y) > 0 ? Colors.green02 : Colors.red03,
    },
    {
      label: t(texts.fundInfo_NAV),
      value: `${isNumber(nav) ? formatMoney(Number(nav), 4) : '-'} ${t(texts.fundInfo_THB)}`,
    },
    {
      label: t(texts.fundInfo_minInvestment),
      value: `${isNumber(least) ? Number(least).toLocaleString('en-US') : '-'} ${t(texts.fundInfo_oneTime)}`,
    },
    { label: t(texts.fundInfo_riskLevel), value: t(riskOf(fund)) },
  ];
  return <Figures figures={figures} />;
}

/** What stands right under the two halves. */
function TabFigures({ fund, ofPerformance, isHeld }: { fund: Fund; ofPerformance: boolean; isHeld?: boolean }) {
  const t = useText();
  const { return03y, returnytd, asof } = fund;
  const colorOf = (gain?: number | null) => (Number(gain) < 0 ? Colors.red01 : Colors.green02);
  const label = t(texts.fundInfo_annualizedReturn);
  if (!ofPerformance && !isHeld) return null;
  const figures: Figure[] = ofPerformance
    ? [
        { label, value: return03y ? `${formatMoney(return03y)}%` : '_', color: colorOf(return03y) },
        {
          label: t(texts.fundInfo_calendarYear),
          color: tone.ink,
          value: (
            <>
              {`${asof?.slice(0, 4) || '-'} `}
              <AppText type="b20" style={{ color: colorOf(returnytd) }}>
                {returnytd == null ? '-' : `${formatMoney(returnytd)}%`}
              </AppText>
            </>
          ),
        },
      ]
    : [
        {
          label,
          value: return03y ? `${hundredths(return03y)}%` : '-',
          color: Number(hundredths(return03y)) > 0 ? Colors.green02 : Colors.red01,
        },
        { label: t(texts.fundInfo_riskLevel), value: t(riskOf(fund)) },
      ];
  return (
    <View style={styles.tabFigures}>
      <Figures figures={figures} />
    </View>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  names: { gap: size(4), marginTop: size(16), paddingHorizontal: size(24) },
  category: { color: tone.white, textTransform: 'uppercase' },
  /** The picture ends above the end of its head. */
  content: { marginTop: size(-36), paddingHorizontal: size(24) },
  buy: { alignSelf: 'center', width: widthPercentageToDP(85), minHeight: size(58), marginTop: size(24) },
  halves: { alignSelf: 'center', width: widthPercentageToDP(85), marginVertical: size(16) },
  tabFigures: { marginBottom: size(8) },
});
