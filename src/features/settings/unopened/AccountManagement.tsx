/*
 * Shows one row, which opens the list of risk levels or, without a level, the first question of
 * the assessment.
 */
import { go, push } from '@/navigation/go';
import { makeKnown } from '@/services/makeKnown';
import { store } from '@/store';
import { getRiskLevel } from '@/store/selectors';
import { MenuPage } from '@/ui/MenuPage';
import { Row } from '@/ui/Row';

async function openRisk() {
  // A falsy answer ends the tap here. The level is read from the store only after the wait.
  if (!(await makeKnown(getRiskLevel))) return;
  if (getRiskLevel(store.getState())) go('Unitholder_Risk_List', { screen: 'setting' });
  else push('RiskAssessment', { currentQuestion: 1 });
}

/** Leads to the risk levels of the customer's accounts. In English only. */
export default function AccountManagement() {
  return (
    <MenuPage title="Account Management">
      <Row onBlue title="Risk Management" onPress={openRisk} />
    </MenuPage>
  );
}
