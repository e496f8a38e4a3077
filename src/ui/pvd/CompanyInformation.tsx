/*
 * Loads the record of the member's employer and draws its figures, committee and documents.
 * `companyInformation` looks in the store first and puts a fresh answer there, so a later visit
 * needs no request. `useAnswer` runs it and hands the outcome to the component, which shows a
 * skeleton, a notice with a retry, or the page. The language picks the company name and the form
 * of the date, and a switch picks the side of the committee that is listed.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/th';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { forgetAccess, pvdRequest } from '@/services/pvd/pvdRequest';
import type { PvdCompany } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useLanguage, useText } from '@/store/hooks';
import { receiveCompanyInfo } from '@/store/slices/funds';
import { AppText } from '../AppText';
import { Card } from '../Card';
import { Icon } from '../Icon';
import { PageTrouble } from '../PageTrouble';
import { SwitchButton } from '../Segmented';
import { Skeleton } from '../Skeleton';
import { size, tone } from '../theme';
import { useAnswer } from '../useAnswer';

const texts = textTable({
  name: ['Company Name', 'ชื่อนายจ้าง'],
  value: ['Total Asset Value', 'มูลค่าทรัพย์สินทั้งหมด'],
  baht: ['THB', 'บาท'],
  members: ['Total Members', 'จำนวนสมาชิก'],
  persons: ['Persons', 'ราย'],
  committee: ['Company’s Fund Commitee', 'คณะกรรมการกองทุนของบริษัท'],
  employer: ['Employer', 'ฝ่ายนายจ้าง'],
  employee: ['Employee', 'ฝ่ายลูกจ้าง'],
  article: ['Fund Article', 'กฏข้อบังคับ'],
  report: ['Fund Report', 'รายงาน'],
});

/** Asked for once before the log-out. */
async function companyInformation() {
  const known = store.getState().fundsReducer.companyInfo;
  if (known) return known;
  const { value, data } = await pvdRequest<{ data: PvdCompany }>(pvdPaths.company);
  // The code is converted before it is compared, so both 200 and '200' pass. Any other code, or an
  // answer without data, leaves the store as it was, and the next call asks again.
  if (Number(value) !== 200 || !data) return undefined;
  store.dispatch(receiveCompanyInfo(data));
  return data;
}

/**
 * The unit is nested in the figure's text so that both run on as one line. Its space stands inside
 * the string because JSX drops the line break between the two.
 */
const Amount = ({ figure, unit }: { figure: string; unit: string }) => (
  <AppText type="b20" style={styles.figure}>
    {figure}
    <AppText type="t14" style={{ color: tone.grey }}>{` ${unit}`}</AppText>
  </AppText>
);

/** The member's employer, and who looks after the fund there. */
export function CompanyInformation() {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const [ofEmployer, setOfEmployer] = useState(true);
  const { answer: company, retry } = useAnswer('company', companyInformation);
  // The access goes before the retry, since the retry sends its request through `pvdRequest`
  // again.
  const askAnew = () => {
    forgetAccess();
    retry();
  };
  // Undefined means still waiting and null means trouble. Both have to return before the lines
  // below read fields of `company`.
  if (company === undefined) return <Skeleton rows={2} lines={lines} style={styles.page} />;
  if (company === null) return <PageTrouble onRetry={askAnew} />;
  const name = t({ english: company.company_Name_EN, thai: company.company_Name_TH });
  // The locale is set on this one date and leaves the global one alone. 'th' works because its
  // locale file is imported at the top.
  const day = dayjs(company.asofDate).locale(isThai ? 'th' : 'en');
  // Thai dates count years in the Buddhist era, 543 ahead, while dayjs keeps the Gregorian year
  // whatever the locale. So 2024 is shown as 2567 in Thai and as 2024 in English.
  const asOf = `${day.format('DD MMM')} ${isThai ? day.year() + 543 : day.year()}`;
  // Either list may be missing, and then nothing is drawn below the switch. Names serve as keys
  // there, so they should differ within one side.
  const committee = ofEmployer ? company.comitteeEmployer : company.comitteeEmployee;
  // Calling this only makes the handler; the page opens when the card is pressed. It passes on the
  // company name in the language now shown.
  const open = (documentName: string) => () => go('AboutPdf', { documentName, name, frome: 'Simple_Advisory' });
  // Each pair holds a title and what `AboutPdf` needs to find the document. Where the second is
  // empty, the card is dimmed and can't be pressed.
  const documents = [
    [texts.article, company.company_Article],
    [texts.report, company.company_Report],
  ] as const;
  return (
    <View style={styles.page}>
      <AppText type="b18" role="heading">
        {t(texts.name)}
      </AppText>
      <Card>
        <AppText type="t16">{name}</AppText>
      </Card>
      <Card>
        <AppText type="t14">{`${t(texts.value)} (${asOf})`}</AppText>
        <Amount figure={formatMoney(company.totalAssetValue)} unit={t(texts.baht)} />
        <View style={styles.rule} />
        <AppText type="t14">{t(texts.members)}</AppText>
        <Amount figure={formatMoney(company.totalMember, 0)} unit={t(texts.persons)} />
      </Card>
      <AppText type="b18" role="heading" style={styles.heading}>
        {t(texts.committee)}
      </AppText>
      <SwitchButton
        label={t(texts.committee)}
        labels={{ employer: t(texts.employer), employee: t(texts.employee) }}
        detailsSelected={ofEmployer}
        onPress={(side) => setOfEmployer(side === 'employer')}
      />
      {committee?.map(({ comittee_Name }) => (
        <AppText key={comittee_Name} type="t16">
          {comittee_Name}
        </AppText>
      ))}
      <View style={styles.documents}>
        {documents.map(([title, address]) => (
          <Card
            key={title.english}
            disabled={!address}
            onPress={open(address)}
            style={[styles.document, !address && styles.missing]}
          >
            <Icon name="paper" size={size(32)} color={tone.blue} />
            <AppText type="b16">{t(title)}</AppText>
          </Card>
        ))}
      </View>
    </View>
  );
}

const lines = [[24, 96], [24, 200], [24], [24, 160], [32, 176], [24], [24, 96], [32, 96]] as const;

const styles = StyleSheet.create({
  page: { gap: size(8), paddingVertical: size(16) },
  figure: { color: tone.blue },
  rule: { height: 1, marginVertical: size(16), backgroundColor: tone.line },
  heading: { marginTop: size(16) },
  documents: { flexDirection: 'row', gap: size(8), marginTop: size(16) },
  document: { flex: 1, alignItems: 'center', gap: size(8) },
  missing: { opacity: 0.5 },
});
