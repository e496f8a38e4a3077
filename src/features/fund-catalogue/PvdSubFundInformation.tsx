/*
 * Shows the parts of a member's provident fund as cards, with a choice of fund when there are
 * several. Loading takes two steps, since the number of the main fund is needed to ask for its
 * parts. The main funds and the parts of the first one are kept in the funds slice and reused; a
 * missing or unusable answer travels on as undefined. Until an answer is there a skeleton is
 * drawn, and null brings up the trouble notice with a retry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { forgetAccess, pvdRequest } from '@/services/pvd/pvdRequest';
import type { PvdMainFund, PvdSubFund } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { receiveFundInfo, receiveMainFundName } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { DropDownField } from '@/ui/DropDownField';
import { PageTrouble } from '@/ui/PageTrouble';
import { Facts } from '@/ui/Row';
import { Skeleton } from '@/ui/Skeleton';
import { size } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';

const texts = textTable({
  fund: ['Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
  code: ['Sub Fund Code', 'รหัสกองทุน'],
  members: ['Total Member', 'จำนวนสมาชิก'],
  value: ['Total Asset', 'มูลค่ากองทุน'],
  nav: ['NAV/Unit', 'NAV/Unit'],
});

/** The main funds of the employer. Once known they are not asked for again before the log-out, and so with the first one's parts. */
async function mainFunds() {
  const known = store.getState().fundsReducer.mainFundName;
  if (known) return known;
  const { data } = await pvdRequest<{ data: PvdMainFund[] }>(pvdPaths.mainFunds);
  // An empty list is not stored, so that a later try asks the service again instead of finding
  // nothing as the known answer.
  if (!Array.isArray(data) || data.length === 0) return undefined;
  store.dispatch(receiveMainFundName(data));
  return data;
}
async function partsOf({ fund_No }: PvdMainFund, isFirst: boolean) {
  // The store has one place for parts, and it belongs to the first fund. For another fund known is
  // false, and its parts are requested; without this test it would show the parts of the first.
  const known = isFirst && store.getState().fundsReducer.fundInfo;
  if (known) return known;
  const { value, data } = await pvdRequest<{ data: PvdSubFund[] }>(pvdPaths.subFunds, { fund_No });
  // The code may come as text or as a number: '200' and 200 both pass. An empty list passes too
  // and gives a page without cards.
  if (Number(value) !== 200 || !Array.isArray(data)) return undefined;
  if (isFirst) store.dispatch(receiveFundInfo(data));
  return data;
}

/** What the member's fund invests in. Who has two funds chooses. */
export function PvdSubFundInformation() {
  const t = useText();
  const [chosen, choose] = useState(0);
  // The chosen index is part of the name, so each fund has its own answer: 'sub-funds 0' and
  // 'sub-funds 1'.
  const { answer, retry } = useAnswer(`sub-funds ${chosen}`, async () => {
    const funds = await mainFunds();
    const fund = funds?.[chosen];
    const parts = fund && (await partsOf(fund, chosen === 0));
    // Both lists are returned together or not at all. An empty list of parts is still truthy and
    // counts as an answer.
    return parts && { funds, parts };
  });
  // The access is dropped before the retry, so that the new request does not start from the one
  // held when loading failed.
  const askAnew = () => {
    forgetAccess();
    retry();
  };
  // While the parts of another fund are loading there is no answer, and the names come from the
  // store; otherwise the choice would vanish after each change.
  const funds = answer?.funds ?? store.getState().fundsReducer.mainFundName ?? [];
  // Their names begin alike, and are longer than a field.
  const items = funds.map(({ fund_No, fund_Code }) => ({ code: String(fund_No), value: fund_Code }));
  // The items keep the order of the funds. The index that is found by code can therefore serve as
  // chosen, both here and when the fund is picked for loading.
  return (
    <View style={styles.list}>
      {items.length > 1 && (
        <DropDownField
          label={t(texts.fund)}
          items={items}
          value={items[chosen]}
          onChange={({ code }) => choose(items.findIndex((each) => each.code === code))}
        />
      )}
      {answer === undefined && <Skeleton rows={3} lines={lines} />}
      {answer === null && <PageTrouble onRetry={askAnew} />}
      {answer?.parts.map((part) => (
        <Card key={part.subFund_Code}>
          <AppText type="b16" role="heading" style={styles.name}>
            {t({ english: part.subFund_Name_EN, thai: part.subFund_Name_TH })}
          </AppText>
          <Facts
            facts={[
              [t(texts.code), part.subFund_Code],
              [t(texts.members), formatMoney(part.totalMember, 0)],
              [t(texts.value), formatMoney(part.totalAssetValue)],
              [t(texts.nav), formatMoney(part.navPerUnit, 4)],
            ]}
          />
        </Card>
      ))}
    </View>
  );
}

const lines = [
  [24, 120],
  [24, 80, 72],
  [24, 72, 40],
  [24, 80, 96],
  [24, 64, 56],
] as const;

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: size(8), paddingVertical: size(16) },
  name: { marginBottom: size(8) },
});
