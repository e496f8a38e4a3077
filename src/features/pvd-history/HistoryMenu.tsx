/*
 * Shows one row for each history, and pressing a row opens the page whose name is its key.
 */
import { push } from '@/navigation/go';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { MemberPage } from '@/ui/pvd/MemberPage';
import { Row } from '@/ui/Row';
import { kinds } from './kinds';

type Page = keyof typeof kinds | 'Contribution_Rate_Change_History';

/**
 * The `Record` type demands a title for every key of `kinds`, so a new kind does not compile until
 * it is added here. The order of the entries is the order of the rows.
 */
const titles: Readonly<Record<Page, TextEntry>> = {
  Switching_History: kinds.Switching_History.title,
  Contribution_Allocation_History: kinds.Contribution_Allocation_History.title,
  Transfer_Between_Funds_History: kinds.Transfer_Between_Funds_History.title,
  Contribution_Rate_Change_History: {
    english: 'Contribution Rate Change History',
    thai: 'ประวัติการเปลี่ยนอัตราเงินสะสม',
  },
};

/** Leads to all that a member has ordered in the provident fund. */
export default function HistoryMenu() {
  const t = useText();
  return (
    <MemberPage>
      {(Object.keys(titles) as Page[]).map((page) => (
        <Row key={page} onBlue title={t(titles[page])} onPress={() => push(page)} />
      ))}
    </MemberPage>
  );
}
