import type { ReactNode } from 'react';
import { back } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getMemberCode } from '@/store/selectors';
import { MenuPage } from '../MenuPage';

const texts = textTable({
  fund: ['Provident Fund', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
  member: ['Member Code: ', 'รหัสสมาชิก : '],
});

/** A page about what a member has ordered, under the code that the fund knows them by. */
export function MemberPage({ onLeave = back, children }: { onLeave?: () => void; children?: ReactNode }) {
  const t = useText();
  const code = useAppSelector(getMemberCode) ?? '';
  return (
    <MenuPage title={t(texts.fund)} note={t(texts.member) + code} side={6.5} onLeave={onLeave}>
      {children}
    </MenuPage>
  );
}
