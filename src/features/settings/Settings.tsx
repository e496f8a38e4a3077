/*
 * Draws the settings menu: a header with avatar, greeting and last login, then the rows, and the
 * app's version at the bottom. Opening it also dispatches a load of the funds and, if no provident
 * fund member is known, asks for the unitholders. The rows follow the store, so the provident fund
 * report appears once a member is found there. Customer and LastLoginLine take no props and read
 * what they need themselves.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useOpensTab } from '@/navigation/useOpensTab';
import { device } from '@/platform/device';
import { allUnitholders } from '@/services/pvd/providentFund';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getUnitholderPVD } from '@/store/selectors';
import { getAllFunds } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { UserAvatar, useGreeting } from '@/ui/home/TopPanelUser';
import { BackArrowHeader } from '@/ui/LeaveButton';
import { Ring } from '@/ui/Ring';
import { Row } from '@/ui/Row';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { LanguageRow } from './LanguageRow';
import { LogoutRow } from './LogoutRow';
import { settingsMenuTexts as texts } from './texts';

const providentFundReport = { english: 'Provident Fund Report', thai: 'รายงานกองทุนสำรองเลี้ยงชีพ' };
/**
 * The space at the end matters in both languages, because the date is appended directly.
 */
const lastLoginOn = { english: 'Last login on ', thai: 'เข้าสู่ระบบครั้งล่าสุด ' };
/**
 * Has the same shape as the stored last login, so t can take whichever of the two is there.
 */
const unknown = { english: 'n/a', thai: 'ไม่สามารถใช้ได้' };

/** The menu: a tab of its own, and behind the menu button of other pages, which gives the message "setting". */
export default function Settings({ route: { params } }: PageProps<{ message: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Decides twice: whether the report row is drawn, at every render, and whether the unitholders
  // are asked for, once.
  const member = useAppSelector(getUnitholderPVD);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, as the menu opens
  useEffect(() => {
    // Neither this call nor the next is awaited, so the menu is drawn without waiting for them.
    dispatch(getAllFunds());
    // The effect runs once and sees the member of the first render. One who becomes known later
    // neither starts nor stops this request.
    if (!member) allUnitholders();
  }, []);

  // Labels are picked by number, in the order 0, 2, 7, 10, 4 and 3, so renumbering
  // settingsMenuTexts would put wrong names on these rows. Entry 3 is used twice: as the label of
  // the info row and, already translated, as the header title of the page About.
  return (
    <Screen ground="blue" header={<Customer />} style={styles.list}>
      <Row onBlue icon="user" title={t(texts[0])} onPress={() => go('Profile')} />
      <Row onBlue icon="gear" title={t(texts[2])} onPress={() => go('AppSettings')} />
      <Row onBlue icon="card" title={t(texts[7])} onPress={() => push('PaymentInformation')} />
      <Row onBlue icon="history" title={t(texts[10])} onPress={() => push('TransactionHistory')} />
      {member && (
        <Row onBlue icon="folder" title={t(providentFundReport)} onPress={() => go('Provident_Fund_Report')} />
      )}
      <Row onBlue icon="help" title={t(texts[4])} onPress={() => push('FAQ')} />
      <Row onBlue icon="info" title={t(texts[3])} onPress={() => go('About', { headerTitle: t(texts[3]) })} />
      <LanguageRow onlyIfKept={params?.message === 'setting'} />
      <LogoutRow />
      <AppText type="t14" style={styles.version}>
        {` version: ${device.appVersion} (${device.buildNumber})`}
      </AppText>
    </Screen>
  );
}

/** Who is signed in, and since when they were away. */
function Customer() {
  const greeting = useGreeting();
  // The arrow is left out when the page opens a tab, and shown when it was reached from another
  // page.
  const opensTab = useOpensTab();
  return (
    <View style={styles.head}>
      {!opensTab && <BackArrowHeader style={styles.back} />}
      <View style={styles.customer}>
        <UserAvatar round={size(64)} />
        <View style={styles.words}>
          <AppText type="b20" role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.white}>
            {greeting}
          </AppText>
          <LastLoginLine />
        </View>
      </View>
    </View>
  );
}

function LastLoginLine() {
  const t = useText();
  const { lastLogin, loadingLastLogin } = useAppSelector((state) => state.settingsReducer);
  // While loading, the ring also replaces a last login that is already known. Afterwards an empty
  // value reads as "Last login on n/a".
  if (loadingLastLogin) return <Ring size={size(24)} color={tone.white} />;
  return (
    <AppText type="t14" style={styles.white}>
      {t(lastLoginOn) + t(lastLogin || unknown)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  head: {
    marginTop: size(40),
    paddingHorizontal: '7%',
    paddingBottom: size(16),
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255,255,255,0.4)',
  },
  back: { marginBottom: size(8) },
  customer: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  words: { flex: 1 },
  white: { color: tone.white },
  list: { paddingHorizontal: '7%', paddingTop: size(8) },
  version: { marginTop: size(8), color: tone.white },
});
