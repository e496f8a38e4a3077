import type { EarlierAccount } from '@/services/conversion/conversion';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';

const texts = textTable({
  MF: ['Mutual Fund Account', 'บัญชีกองทุนรวม'],
  PVD: ['Provident Fund Account', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
  number: ['Unitholder Number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
});

/** How a card names an account. */
export const wordsOf = ({ UnitholderType, UnitholderId }: EarlierAccount, t: (entry: TextEntry) => string) => ({
  title: UnitholderType === 'MF' || UnitholderType === 'PVD' ? t(texts[UnitholderType]) : UnitholderType,
  text: t(texts.number) + UnitholderId,
});
