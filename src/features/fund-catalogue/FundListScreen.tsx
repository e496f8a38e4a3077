/*
 * Decides what the fund page shows: the fund list, a banner that invites to the risk questions, or
 * the provident fund of a member. The choice rests on local state for the kind of fund and on the
 * risk level, the account and the membership in the store. One head is built for all cases and
 * goes either into the list or on top of a plain scroll view. Loading starts from
 * useFundListLoading, whichever of them is shown.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getRiskLevel, getUnitholderId, getUnitholderPVD } from '@/store/selectors';
import { listMargin } from '@/ui/LongList';
import { CompanyInformation } from '@/ui/pvd/CompanyInformation';
import { SwitchButton } from '@/ui/Segmented';
import { heightPercentageToDP, size, tone } from '@/ui/theme';
import { FundList } from './FundList';
import { FundListHeader } from './FundListHeader';
import { useFundListLoading } from './FundListLoading';
import { PvdSubFundInformation } from './PvdSubFundInformation';
import { StartRiskBanner } from './StartRiskBanner';

const texts = textTable({
  kinds: ['Kind of fund', 'ประเภทของกองทุน'],
  mutual: ['Mutual Fund', 'กองทุนรวม'],
  provident: ['Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
  funds: ['Fund Information', 'ข้อมูลกองทุน'],
  company: ['Company  Information', 'ข้อมูลบริษัท'],
});

/** The shop window: all funds of the company, and for members what there is to know of their provident fund. */
export default function FundListScreen({ route }: PageProps<{ completedRiskAssessment: boolean }>) {
  const t = useText();
  const language = useLanguage();
  const { top } = useSafeAreaInsets();
  // Starts with mutual funds. Only the switch in the head changes it, and that switch is drawn for
  // members alone.
  const [isMutual, setMutual] = useState(true);
  const isMember = useAppSelector((state) => Boolean(getUnitholderPVD(state)));
  // Who may have a level or an account sees the funds: only who is known to have neither is asked for the first one.
  const hasLevel = useAppSelector(
    (state) => state.globalReducer.completedRiskAssessment || getRiskLevel(state) !== null,
  );
  // The test is against null, as for the level: an id that is still undefined counts as an
  // account, so the banner does not flash up before the answer is known.
  const hasAccount = useAppSelector(getUnitholderId) !== null;
  useFundListLoading();

  // Without a level the heading and its filter button give way to an empty block of 12.5 percent
  // of the height; the switch for members stays in both cases.
  const head = (
    <>
      {hasLevel ? (
        <FundListHeader both={isMember} filters={isMutual} />
      ) : (
        <View style={{ height: heightPercentageToDP(12.5) }} />
      )}
      {isMember && (
        <SwitchButton
          label={t(texts.kinds)}
          labels={{ mutual: t(texts.mutual), provident: t(texts.provident) }}
          detailsSelected={isMutual}
          onPress={(kind) => setMutual(kind === 'mutual')}
          style={styles.switch}
        />
      )}
    </>
  );
  // Either a level or an account is enough. With isMutual true, no level but an account, the list
  // shows under the empty block; with neither, the banner takes its place.
  const hasList = isMutual && (hasLevel || hasAccount);
  // The language is the key of the list, so a change of language builds the list anew and drops
  // what it held in its own state.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {hasList ? (
        <FundList key={language} head={head} />
      ) : (
        <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {head}
          {isMutual ? <StartRiskBanner show={!route.params?.completedRiskAssessment} /> : <ProvidentFund />}
        </ScrollView>
      )}
    </View>
  );
}

function ProvidentFund() {
  const t = useText();
  // Kept in this component, so it is back at the fund information each time the member returns
  // from the mutual funds.
  const [ofFunds, setOfFunds] = useState(true);
  return (
    <>
      <SwitchButton
        label={t(texts.provident)}
        labels={{ funds: t(texts.funds), company: t(texts.company) }}
        detailsSelected={ofFunds}
        onPress={(part) => setOfFunds(part === 'funds')}
      />
      {ofFunds ? <PvdSubFundInformation /> : <CompanyInformation />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { flexGrow: 1, paddingHorizontal: listMargin },
  switch: { marginBottom: size(8) },
});
