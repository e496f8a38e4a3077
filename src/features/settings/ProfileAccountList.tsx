/*
 * Chooses which groups of rows a customer sees from the status code, the account number, the
 * member code and two flags in the store. The groups are tested independently, so an application
 * and a provident fund account can appear together. Until status and account are known, what
 * useUnknown returns takes the place of the whole list. refreshAccounts is handed to useVisit to
 * fetch the accounts again.
 */
import { go, push } from '@/navigation/go';
import { useVisit } from '@/navigation/useVisit';
import { callCenter } from '@/platform/callCenter';
import { reasonOf } from '@/services/http';
import { allUnitholders } from '@/services/pvd/providentFund';
import { accountDetailNotes } from '@/shared/texts/profile';
import { promptTexts } from '@/shared/texts/prompt';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getMemberCode, getPhoneNumber, getStatusCode, getUnitholderId, isApplicantRefused } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { AccountRow, accountTexts } from '@/ui/account/AccountRow';
import { useUnknown } from '@/ui/account/useUnknown';
import { Row } from '@/ui/Row';
import { RowGroup, WaitingRows } from './RowGroup';

const texts = textTable({
  opening: ['Account Opening Form', 'คุณยังไม่มีบัญชี'],
  request: ['Request for opening account with Varnel', 'กรุณาเปิดบัญชีเพื่อเริ่มลงทุนออนไลน์กับ Varnel'],
  application: ['Account Opening Form', 'ใบสมัครเปิดบัญชี'],
  yourApplication: ['Your account opening form', 'ใบสมัครของคุณ'],
});

/** The accounts may have changed. Without them a member's own row would be missing. */
async function refreshAccounts() {
  const accounts = await allUnitholders();
  // Read after the wait, so id and accounts are those of this moment and not of the time of the
  // call.
  const { id, accounts: known } = store.getState().auth;
  // A refresh without a result raises the alert just for someone who has an id and no accounts
  // known from before. With an older list in the store the failure stays silent.
  if (id && !accounts && !known) store.dispatch(showAlert(reasonOf()));
}

/** What the customer holds, or is about to open. */
export function ProfileAccountList() {
  const t = useText();
  const isConverted = useAppSelector(({ auth }) => auth.convertedCustomer);
  const status = useAppSelector(getStatusCode);
  const account = useAppSelector(getUnitholderId);
  const isRefused = useAppSelector(isApplicantRefused);
  const member = useAppSelector(getMemberCode);
  const mobile = useAppSelector(getPhoneNumber);
  // Both selectors decide which groups appear. Drawn too early, an empty status would show the
  // account opening group to someone who already has an account.
  const unknown = useUnknown([getStatusCode, getUnitholderId], {
    onBlue: true,
    small: true,
    skeleton: <WaitingRows rows={2} />,
  });
  useVisit(refreshAccounts);
  // Has to stay below the last hook, since React needs the same hooks in the same order at every
  // render.
  if (unknown) return unknown;

  // Holds the account number itself rather than true. Status '2' without a number counts as not
  // open.
  const isOpen = status === '2' && account;
  // Both codes lead to the same group, and the account number then picks the row: status '5' with
  // a number offers the call centre, status '5' without one leads to the Otp page.
  const isSubmitted = status === '1' || status === '5';
  return (
    <>
      {!isConverted && !status && (
        <RowGroup title={t(texts.opening)}>
          <Row onBlue title={t(texts.request)} />
        </RowGroup>
      )}
      {isSubmitted && (
        <RowGroup title={t(texts.application)}>
          {account ? (
            // Had an account on the web platform before: what they sent in is corrected by the company.
            <Row
              onBlue
              icon="headset"
              title={t(promptTexts[17])}
              note={t(accountDetailNotes[1])}
              onPress={callCenter}
            />
          ) : (
            <Row
              onBlue
              icon="paper"
              title={t(texts.yourApplication)}
              onPress={() => push('Otp', { message: 'AccountList', mobile })}
            />
          )}
        </RowGroup>
      )}
      {isRefused && (
        <RowGroup title={t(texts.application)}>
          <Row onBlue icon="headset" title={t(promptTexts[27])} note={t(promptTexts[28])} onPress={callCenter} />
        </RowGroup>
      )}
      {(isOpen || member) && (
        <RowGroup title={t(accountTexts.heading)}>
          {isOpen && <AccountRow number={account} onPress={() => go('Account_detail')} />}
          {member && <AccountRow type="PVD" number={member} />}
        </RowGroup>
      )}
    </>
  );
}
