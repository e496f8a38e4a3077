/*
 * Shows a fund as the possible target of a switch, with short figures at the top and the full
 * details and documents below. One flag, detailsSelected, turns both the figures and the accordion
 * between information and performance. The button asks for the effective date of this pair of
 * funds and leads on to the choice of the quantity.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go } from '@/navigation/go';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { fundRiskLevelNames, mapFundInfo as texts } from '@/shared/texts/funds';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { getEffectiveDate } from '@/store/slices/dashboard';
import { chartRange, getPerformanceChartData, receiveFundHoldings } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { CheckButton } from '@/ui/CheckButton';
import { Figures } from '@/ui/Figures';
import { DocumentsList, useFundDocuments } from '@/ui/fund/DocumentsList';
import { FundDetailAccordion } from '@/ui/fund/FundDetailAccordion';
import { FundPageHead } from '@/ui/fund/FundPageHead';
import { plainNumber } from '@/ui/fund/fundTableConverters';
import { useClosingWithLanguage } from '@/ui/fund/useClosingWithLanguage';
import { ParallaxHeaderScroll } from '@/ui/ParallaxHeaderScroll';
import { SwitchButton } from '@/ui/Segmented';
import { Colors, size, widthPercentageToDP } from '@/ui/theme';
import { forFund } from '../forFund';

const details = { english: 'Fund details', thai: 'รายละเอียดกองทุน' };

interface Params {
  fund: Fund;
  /** The one that is held. */
  currentFund: Fund;
}

/** The fund that another one is about to be switched into: all there is to know before it is chosen. */
export default forFund<Params>(['fund', 'currentFund'], function FundInfoSwitch({ fund, currentFund }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // The tap is answered with what stands at the top; the rest follows at once.
  const isWhole = useDeferredValue(true, false);
  // Shared by the figures and the accordion, so the two halves of the page can't show different
  // sides.
  const [detailsSelected, selectDetails] = useState(true);
  const documents = useFundDocuments(fund);
  useClosingWithLanguage();
  const toFundNo = fundNumber(fund) ?? '';
  // Holdings and chart are asked for by the number of the fund shown, not the held one, and again
  // if that number changes.
  useEffect(() => {
    dispatch(receiveFundHoldings(toFundNo));
    dispatch(getPerformanceChartData(toFundNo, chartRange.sinceInception));
  }, [dispatch, toFundNo]);
  // The date is asked for without waiting, so the page changes at once. The names turn round here:
  // the fund shown becomes fundToSwitchTo, and the held one becomes fund, as PickSwitch expects
  // them. Mixing them up would switch in the wrong direction.
  const choose = () => {
    dispatch(getEffectiveDate({ fundNo: fundNumber(currentFund) ?? '', transCode: 'SWO', toFundNo }));
    go('PickSwitch', { fundToSwitchTo: fund, fund: currentFund });
  };
  // The button is a sibling of the scroll view and not a part of it, which keeps it in place. It
  // stands above the safe area, and never lower than size(24) on phones without one.
  return (
    <View style={styles.page}>
      <ParallaxHeaderScroll source={{ uri: fund.fund_photo_url }} renderTopContent={() => <FundPageHead fund={fund} />}>
        <View style={styles.content}>
          <SwitchButton
            label={t(details)}
            labels={{ information: t(texts.fundInfo_information), performance: t(texts.fundInfo_performance) }}
            detailsSelected={detailsSelected}
            onPress={(kind) => selectDetails(kind === 'information')}
            style={styles.halves}
          />
          {detailsSelected ? <ShortInfo fund={fund} /> : <Performance fund={fund} />}
          {isWhole && (
            <View style={styles.more}>
              <FundDetailAccordion fund={fund} detailsSelected={detailsSelected} />
              <DocumentsList documentsList={documents} />
            </View>
          )}
        </View>
      </ParallaxHeaderScroll>
      <CheckButton onCheckPressed={choose} style={[styles.choose, { bottom: Math.max(bottom, size(24)) }]} />
    </View>
  );
});

/** With two decimals; nothing where there is no figure. */
const percent = (value?: number | null) => (value == null ? '' : `${formatMoney(value)}%`);

function ShortInfo({ fund }: { fund: Fund }) {
  const t = useText();
  const inBaht = useBaht();
  const { return03y, minimum_subscription: least } = fund;
  // A navperunit that is missing, empty or 0 gives way to NAVperUnit. If neither is there,
  // parseFloat reads the word "undefined" and gives NaN, and the figure stays blank instead of
  // printing it.
  const nav = Number.parseFloat(String(fund.navperunit || fund.NAVperUnit));
  // A level without a name in the table gives undefined, and the row is then left blank.
  const risk = fundRiskLevelNames[fund.risk_level as keyof typeof fundRiskLevelNames];
  return (
    <Figures
      figures={[
        { label: t(texts.fundInfo_NAV), value: Number.isNaN(nav) ? '' : inBaht(formatMoney(nav, 4)) },
        {
          label: t(texts.fundInfo_annualizedReturn),
          value: percent(return03y),
          color: Number(return03y) > 0 ? Colors.green02 : Colors.red03,
        },
        { label: t(texts.fundInfo_minInvestment), value: inBaht(String(plainNumber(least))) },
        { label: t(texts.fundInfo_riskLevel), value: risk ? t(risk) : '' },
      ]}
    />
  );
}

function Performance({ fund: { return03y, return12m, asof } }: { fund: Fund }) {
  const t = useText();
  // The colour is taken from the printed text and not from the number, so it agrees with the sign
  // that is read: "-1.20%" is red, "1.20%" green. A missing figure prints nothing, so its colour
  // doesn't show.
  const colorOf = (value?: number | null) => (percent(value).startsWith('-') ? Colors.red01 : Colors.green02);
  // The year is cut from the front of asof: "2027-01-05" gives "2027", and a missing date gives
  // '-'. It keeps its own black, while the return next to it is coloured by its sign.
  return (
    <Figures
      figures={[
        { label: t(texts.fundInfo_annualizedReturn), value: percent(return03y), color: colorOf(return03y) },
        {
          label: t(texts.fundInfo_calendarYear),
          color: Colors.black01,
          value: (
            <>
              {`${asof?.slice(0, 4) ?? '-'} `}
              <AppText type="b20" style={{ color: colorOf(return12m) }}>
                {percent(return12m)}
              </AppText>
            </>
          ),
        },
      ]}
    />
  );
}

/** "THB 12.3000" or "12.3000 บาท". */
function useBaht() {
  // The hooks run once here, and the plain function that comes back can be called for as many
  // figures as needed, even inside a condition.
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const thb = t(texts.fundInfo_THB);
  return (figure: string) => (isThai ? `${figure} ${thb}` : `${thb} ${figure}`);
}

/**
 * The deep padding below the content leaves room to scroll the last lines clear of the floating
 * button.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { marginTop: size(24), paddingHorizontal: size(24), paddingBottom: size(104) },
  halves: { alignSelf: 'center', width: widthPercentageToDP(85), marginBottom: size(24) },
  more: { marginTop: size(16) },
  /** Stays in reach while the page scrolls. */
  choose: { position: 'absolute', right: size(24) },
});
