import { type ReactNode, useState } from 'react';
import { go } from '@/navigation/go';
import type { Next } from '@/navigation/pages';
import { orderReport, type Report } from '@/services/pvd/pvdReports';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { useLasting } from '@/ui/useLasting';
import { useWork } from '@/ui/useWork';
import { reportTexts } from './texts';

const texts = textTable({ nothing: ['Data not found', 'ไม่พบข้อมูล'] });

/** The reports begin again at their menu. */
export const toReports = () => go('Provident_Fund_Report');

/**
 * Orders a report, once for each press. The page that follows is given with it; a failure has its own page, and `notice` says
 * over this one that there is nothing to report.
 */
export function useReport(title = reportTexts.unable): {
  order: (report: Report, next?: Next) => void;
  waits: boolean;
  notice: ReactNode;
} {
  const t = useText();
  const [hasNothing, setNothing] = useState(false);
  const close = () => setNothing(false);
  const { start, runs } = useWork(async (report: Report, next?: Next): Promise<Next> => {
    const said = await orderReport(report);
    if (said === 'ERR') return ['Fail_Sent_Email'];
    setNothing(said === 'NO_DATA');
    return said === 'SUC' ? next : undefined;
  });
  const notice = (
    <Dialog
      visible={hasNothing}
      onClose={close}
      title={t(title)}
      text={t(texts.nothing)}
      actions={<PrimaryButton content={t(reportTexts.ok)} onPress={close} />}
    />
  );
  return { order: start, waits: useLasting(runs), notice };
}
