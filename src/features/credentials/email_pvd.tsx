import { useEffect, useState } from 'react';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { openConversionMail } from '@/services/conversion/conversion';
import { newAddressRecords as records } from '@/services/credentials/newAddressRecords';
import { tellRefusal } from '@/services/credentials/passwordChange';
import { asBearer, get, post, put, reasonOf } from '@/services/http';
import { referenceCode } from '@/services/mail';
import { authPaths } from '@/services/paths/authPaths';
import { toBase64 } from '@/shared/base64';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isConverting } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { requestChangePassword } from '@/store/slices/session';
import { NewAddressForm } from '@/ui/account/NewAddressForm';
import { ProcessingPage } from '@/ui/ProcessingPage';
import type { Member } from './member';

const texts = textTable({
  title: ['Change New Email', 'เปลี่ยนอีเมลใหม่'],
  note: ['Please enter the new email you want to use.', 'กรุณาระบุอีเมลใหม่ที่คุณต้องการใช้งาน'],
  save: ['Save', 'บันทึก'],
});

/** Whether nobody else has the address. Undefined when nobody could say. */
async function isFree(address: string, username: string) {
  type Known = { isDBPresent: string; isOktaPresent: string };
  const known = await get<Known>(authPaths.oktaCheckIfEmailExists + encodeURIComponent(address));
  const said = [known.isDBPresent, known.isOktaPresent];
  if (!said.includes('true')) return said.every((each) => each === 'false') || undefined;
  // An earlier try may have changed it already: its answer, or the mail, was lost.
  const owner = await get<{ username: string }>(authPaths.getUsernameByEmail + encodeURIComponent(toBase64(address)));
  return owner.error ? undefined : owner.username === username;
}

interface Params {
  dataUnitholderDetail: Member;
  UnitholderDetails: Member;
  message: string;
}

/** A new address for a member whose address is missing or wrong. The link to a new password goes there. */
export default function EmailPvd({ route: { params = {} } }: PageProps<Params>) {
  const { dataUnitholderDetail, UnitholderDetails, message } = params;
  const member = dataUnitholderDetail ?? UnitholderDetails ?? {};
  const t = useText();
  const dispatch = useAppDispatch();
  const username = useAppSelector((state) => (isConverting(state) ? state.auth.username : undefined));
  const asksForLink = useAppSelector(({ resetPasswordReducer }) => resetPasswordReducer.loading);
  const [busy, setBusy] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once, as the page opens
  useEffect(() => records.opened(message), []);

  const change = async (newEmail: string) => {
    const { FernlinkUser = '', UserRefNo: userRefNo } = member;
    const alert = () => dispatch(showAlert(reasonOf()));
    const isHere = noteHere();
    const free = await isFree(newEmail, username ?? FernlinkUser ?? '');
    if (!isHere()) return;
    if (free === undefined) return alert();
    if (!free) return go('unsuccess_changemail');
    // Nothing changes before the owner of the address has confirmed it.
    if (username !== undefined) return void (await openConversionMail(newEmail));
    const headers = asBearer(member.userToken);
    const known = await put<{ status: string; uuid: string }>(authPaths.getCustomerIdByUsername, {
      headers,
      params: { username: FernlinkUser },
    });
    if (!isHere()) return;
    if (!known.status) return alert();
    if (known.status !== 'success') return go('nomigrate');
    const params = { customerUuid: known.uuid, userRefNo, newEmail };
    const changed = await post<{ status: string; oktaSuccess: string }>(authPaths.changeMemberEmail, {
      headers,
      params,
    });
    if (!changed.status) return tellRefusal(changed) === 'tooLate' && go('nouser_pvd');
    if (changed.status !== 'email updated  Succesfully' || changed.oktaSuccess !== 'true') {
      return go('transaction_fail_change_email');
    }
    await put(authPaths.putChangeEmail, { headers, params: { Username: FernlinkUser, Email: newEmail } });
    const request = { email: newEmail, pop: false, message: 'forgotpassword', refcode: referenceCode() };
    dispatch(requestChangePassword({ ...request, forgotusernamePvd: true }));
  };
  const save = async (newEmail: string) => {
    setBusy(true);
    records.submitted(newEmail);
    await change(newEmail).finally(() => setBusy(false));
  };
  // The form comes back empty.
  if (busy || asksForLink) return <ProcessingPage />;
  return <NewAddressForm title={t(texts.title)} note={t(texts.note)} button={t(texts.save)} onSubmit={save} />;
}
