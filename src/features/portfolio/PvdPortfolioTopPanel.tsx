import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';
import { openingOf, pressPrompt } from '@/services/account-opening/invitation';
import { recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getProgress, getUnitholderId, getUnitholderMF, getUnitholderPVD, isByPassport } from '@/store/selectors';
import { followOpening } from '@/store/slices/feed';
import { PortfolioTopPanel } from './PortfolioTopPanel';
import { TopBadge } from './TopBadge';

const texts = textTable({
  open: ['Open', 'เปิดบัญชี'],
  fund: ['Mutual Fund Account', 'กองทุนรวม'],
  waits: ['Waiting for Approval', 'รอผลอนุมัติเปิด'],
  account: ['Mutual Fund account', 'บัญชีกองทุนรวม'],
});

/** Who is signed in, and an invitation to open an account for mutual funds where a member has none. */
export function PvdPortfolioTopPanel() {
  const isInvited = useAppSelector(
    (state) =>
      Boolean(getUnitholderPVD(state)) &&
      getUnitholderMF(state) === null &&
      getUnitholderId(state) === null &&
      getProgress(state) !== undefined,
  );
  return <PortfolioTopPanel>{isInvited && <Invitation />}</PortfolioTopPanel>;
}

/** It follows the opening of the account, and leads to its next step. */
function Invitation() {
  const t = useText();
  const { filledIn, verified, refused, ...opening } = useAppSelector(openingOf, shallowEqual);
  // Whoever was refused reads why on the home.
  if (refused) return null;
  if (filledIn && (verified || isByPassport(opening))) return <Waiting />;
  const open = () => {
    recordTap({ section: 'portfolio section', screen: 'portfolio', element: 'open MF', type: 'icon' });
    pressPrompt('cart');
  };
  return <TopBadge centred lines={[t(texts.open), t(texts.fund)]} onPress={open} />;
}

/** Here, too, each visit asks what has become of the application. */
function Waiting() {
  const t = useText();
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(followOpening()), [dispatch]));
  return <TopBadge centred lines={[t(texts.waits), t(texts.account)]} />;
}
