import { useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { pvdReportPaths } from '@/services/paths/pvdPaths';
import { type ReportChoice, reportList } from '@/services/pvd/pvdReports';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Checkbox } from '@/ui/Checkbox';
import { DropDownField } from '@/ui/DropDownField';
import { useAnswer } from '@/ui/useAnswer';
import { type Period, PeriodFields, sentPeriod } from './DayField';
import { type Given, ReportPage } from './ReportPage';
import { reportTexts } from './texts';

const texts = textTable({
  title: ['Financial Transaction', 'ประวัติการเคลื่อนไหวทางการเงิน'],
  fund: ['Fund', 'กองทุน'],
  subFund: ['Sub Fund', 'กองทุนย่อย'],
  all: ['All', 'ทั้งหมด'],
  consolidated: ['Consolidated report', 'รายงานแบบรวม'],
});

/** The funds are asked for once the types are there: without either, both can be asked for again. */
async function lists() {
  const types = await reportList(pvdReportPaths.types);
  const funds = types && (await reportList(pvdReportPaths.mainFunds));
  return funds && { types, funds };
}

/** What has come into the fund, and gone out of it. A field that is left alone counts as "All". */
export default function Financial_Transaction({ route: { params } }: PageProps<Given>) {
  const t = useText();
  const [transCode, setType] = useState<string>();
  const [fund_No, setFund] = useState<string>();
  const [subfund_No, setSubFund] = useState<string>();
  const [period, setPeriod] = useState<Period>({});
  const [isConsolidated, setConsolidated] = useState(false);
  const offers = useAnswer('', lists);
  const { types, funds } = offers.answer ?? {};
  /** A fund without any is refused. */
  const subFunds = useAnswer(fund_No ?? '', async () =>
    fund_No ? reportList(pvdReportPaths.subFunds, { fund_No }, []) : [],
  );

  const field = (
    list: { answer: unknown; retry: () => void },
    choices: readonly ReportChoice[] = [],
    code: string | undefined,
  ) => ({
    inInk: true,
    items: [
      { code: '', value: t(texts.all) },
      ...choices.map(({ code, name_TH, name_EN }) => ({ code, value: t({ english: name_EN, thai: name_TH }) })),
    ],
    value: code === undefined ? undefined : { code },
    busy: list.answer === undefined,
    retry: list.answer === null ? list.retry : undefined,
  });
  const days = sentPeriod(period);
  return (
    <ReportPage
      title={texts.title}
      email={params?.email}
      report={
        days && {
          textmenu: 'Financial',
          sendparam: {
            fund_No: fund_No ?? '',
            subfund_No: subfund_No ?? '',
            transCode: transCode ?? '',
            ...days,
            consolFlag: isConsolidated ? 'Y' : 'N',
          },
        }
      }
    >
      <DropDownField
        {...field(offers, types, transCode)}
        label={t(reportTexts.type)}
        onChange={({ code }) => setType(code)}
      />
      <DropDownField
        {...field(offers, funds, fund_No)}
        label={t(texts.fund)}
        onChange={({ code }) => {
          setFund(code);
          setSubFund(undefined);
        }}
      />
      <DropDownField
        {...field(subFunds, subFunds.answer ?? [], subfund_No)}
        label={t(texts.subFund)}
        disabled={subFunds.answer?.length === 0}
        onChange={({ code }) => setSubFund(code)}
      />
      <PeriodFields value={period} onChange={setPeriod} />
      <Checkbox checked={isConsolidated} onChange={setConsolidated}>
        {t(texts.consolidated)}
      </Checkbox>
    </ReportPage>
  );
}
