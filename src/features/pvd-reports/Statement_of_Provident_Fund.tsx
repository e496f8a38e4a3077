/*
 * Orders the statement of one half-year out of those that the fund lists. The list fills both
 * fields: yearsOf gives the years and monthsOf the months of the chosen one, so the year has to be
 * chosen first. Only with both is there an order for ReportPage to send. If the list is empty, a
 * sentence takes the place of the fields and the button stays disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { pvdReportPaths } from '@/services/paths/pvdPaths';
import { type HalfYear, type Report, reportList } from '@/services/pvd/pvdReports';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { DropDownField } from '@/ui/DropDownField';
import { size } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { monthsOf, yearsOf } from './dates';
import { type Given, ReportPage } from './ReportPage';
import { reportTexts } from './texts';

const texts = textTable({
  title: ['Statement of Provident Fund', 'ใบรับรอง / แจ้งยอด\n   สมาชิกกองทุนสำรองเลี้ยงชีพ'],
  year: ['Year', 'ปี'],
  yyyy: ['YYYY', 'ปปปป'],
  chooseYear: ['Select transaction year', 'เลือกปีที่ทำรายการ'],
  month: ['Month', 'เดือน'],
  mm: ['MM', 'ดด'],
  none: ['There is no statement yet', 'ยังไม่มีใบแจ้งยอด'],
  chooseMonth: ['Select transaction month', 'เลือกเดือนที่ทำรายการ'],
});

/**
 * Taken from Report, so that it follows the type there. The state holds plain strings, and the
 * cast in the order rests on monthsOf, which offers no codes but "6" and "12".
 */
type Month = Extract<Report, { textmenu: 'Statement_of_pvd' }>['sendparam']['month'];

/** What a member had in the fund at the end of a half-year. */
export default function Statement_of_Provident_Fund({ route: { params } }: PageProps<Given>) {
  const t = useText();
  // Changes only how a year reads: 2024 is shown as 2567 in Thai, while its code, and so the
  // order, stays 2024.
  const isThai = useLanguage() === 'thai';
  const [year, setYear] = useState<string>();
  const [month, setMonth] = useState<string>();
  // Three states are told apart below: undefined makes the year field busy, null offers retry
  // there, and a list fills the fields. Until there is a list, both fields are fed an empty one.
  const { answer: halves, retry } = useAnswer('', () => reportList<HalfYear>(pvdReportPaths.halfYears));
  return (
    <ReportPage
      title={texts.title}
      email={params?.email}
      report={
        year && month
          ? { textmenu: 'Statement_of_pvd', sendparam: { fund_No: '', month: month as Month, year } }
          : undefined
      }
      nothing={reportTexts.unableToProcess}
    >
      <AppText type="b16" role="heading">
        {t(reportTexts.tradeDate)}
      </AppText>
      {halves?.length === 0 ? (
        <AppText type="t14">{t(texts.none)}</AppText>
      ) : (
        <View style={styles.fields}>
          <View style={styles.field}>
            <DropDownField
              inInk
              label={t(texts.year)}
              placeholder={t(texts.yyyy)}
              heading={t(texts.chooseYear)}
              items={yearsOf(halves ?? [], isThai)}
              value={year ? { code: year } : undefined}
              busy={halves === undefined}
              retry={halves === null ? retry : undefined}
              onChange={({ code }) => {
                setYear(code);
                // The months belong to a year. If 2023 has June and December but 2024 only June, a
                // December kept from 2023 would be ordered for 2024, where there is none.
                setMonth(undefined);
              }}
            />
          </View>
          <View style={styles.field}>
            <DropDownField
              inInk
              label={t(texts.month)}
              placeholder={t(texts.mm)}
              heading={t(texts.chooseMonth)}
              disabled={!year}
              items={monthsOf(halves ?? [], year)}
              value={month ? { code: month } : undefined}
              onChange={({ code }) => setMonth(code)}
            />
          </View>
        </View>
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: size(8) },
  field: { flex: 1 },
});
