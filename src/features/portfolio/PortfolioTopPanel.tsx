import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go } from '@/navigation/go';
import { recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getProgress, getRiskLevel, getUnitholderPVD } from '@/store/selectors';
import { TopPanel } from '@/ui/home/TopPanel';
import { size } from '@/ui/theme';
import { TopBadge } from './TopBadge';

const texts = textTable({
  register: ['Register', 'ลงทะเบียนใช้งาน'],
  fund: ['to use Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
});

/** Who is signed in, and an invitation to the kind of account that they don't have: a provident fund, if nothing else is given. */
export function PortfolioTopPanel({ children = <Invitation /> }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <TopPanel showGreeting containerStyle={{ paddingTop: Math.max(top + size(5), size(35)), paddingRight: '6%' }}>
      {children}
    </TopPanel>
  );
}

function Invitation() {
  const t = useText();
  const isInvited = useAppSelector(
    (state) => (getProgress(state)?.isRiskCompleted || getRiskLevel(state)) && getUnitholderPVD(state) === null,
  );
  if (!isInvited) return null;
  const open = () => {
    recordTap({ section: 'portfolio section', screen: 'portfolio', element: 'open PVD', type: 'icon' });
    go('add_account_pvd');
  };
  return <TopBadge lines={[t(texts.register), t(texts.fund)]} onPress={open} />;
}
