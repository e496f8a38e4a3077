import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Row } from '../Row';

export const accountTexts = textTable({
  heading: ['Account', 'บัญชีของคุณ'],
  mutualFund: ['Mutual Fund Account', 'บัญชีกองทุนรวม'],
  unitholder: ['Unitholder Number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
  providentFund: ['Provident Fund Account', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
  member: ['Member Code: ', 'รหัสสมาชิก : '],
});

interface Props {
  /** "PVD" is the membership of a provident fund, anything else the mutual funds. */
  type?: string;
  number: string;
  onPress?: () => void;
}

/** One of the customer's accounts, on blue. */
export function AccountRow({ type, number, onPress }: Props) {
  const t = useText();
  const [icon, title, label] =
    type === 'PVD'
      ? (['umbrella', accountTexts.providentFund, accountTexts.member] as const)
      : (['pie', accountTexts.mutualFund, accountTexts.unitholder] as const);
  return <Row onBlue icon={icon} title={t(title)} note={t(label) + number} onPress={onPress} />;
}
