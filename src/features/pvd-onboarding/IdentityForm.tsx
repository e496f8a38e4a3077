import { type ComponentProps, useState } from 'react';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { joiningRecords } from '@/services/joiningRecords';
import { makeKnown } from '@/services/makeKnown';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { getUnitholderId } from '@/store/selectors';
import { type Card, DopaCardForm } from '@/ui/account/DopaCardForm';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import type { Joining } from './joining';

const texts = textTable({
  title: ['Provident fund report', 'ข้อมูลกองทุนสำรองเลี้ยงชีพ'],
  member: [
    'You can review your report via the\ndetail below (instead of old email)\nMember Code: ',
    'ท่านสามารถดูข้อมูลของ\nบัญชีกองทุนสำรองเลี้ยงชีพ\nรหัสสมาชิก : ',
  ],
  email: ['\nEmail: ', '\nด้วยอีเมล : \n'],
  instead: ['', '\nแทนอีเมลเดิม'],
  ok: ['Ok', 'ตกลง'],
});

interface Props extends Omit<ComponentProps<typeof DopaCardForm>, 'busy' | 'onNext'> {
  given: Partial<Joining>;
  typeCode: '1' | '2';
  /** Whether the paper leads on to the code. Why it doesn't is told. */
  check: (card: Card) => Promise<boolean>;
}

/** Who a member is, by a paper. The web platform's members first read where their reports are from now on. */
export function IdentityForm({ given, typeCode, check, ...form }: Props) {
  const t = useText();
  const [asked, setAsked] = useState<Card>();
  const [busy, setBusy] = useState(false);
  const { id, email } = store.getState().auth;

  const prove = async (card: Card) => {
    const { birthday: birthDate, firstNameTh: firstName, lastNameTh: lastName, numberId: no } = card;
    const identity = { birthDate, firstName, lastName, identification: { no, typeCode } };
    const isHere = noteHere();
    if (!(await makeKnown(getUnitholderId))) return;
    await joiningRecords.keepIdentity(id, identity).catch(() => {});
    if (!(await check(card)) || !isHere()) return;
    const { pvdMemberVerifydata } = given;
    if (getUnitholderId(store.getState())) go('Otp', { message: 'Confirm-pvdOnboarding_with_mf', pvdMemberVerifydata });
    else {
      const message = typeCode === '1' ? 'pvd_onboarding_dopa' : 'pvd_onboarding_passport';
      go('Otp_form', { message, pvdMemberVerifydata });
    }
  };
  const start = (card: Card) => {
    setAsked(undefined);
    setBusy(true);
    prove(card).finally(() => setBusy(false));
  };
  const notice = [t(texts.member), given.UnitholderId, t(texts.email), email, t(texts.instead)].join('');
  return (
    <>
      <DopaCardForm {...form} busy={busy} onNext={given.FernlinkExist === 'Y' ? setAsked : start} />
      <Dialog
        visible={asked !== undefined}
        title={t(texts.title)}
        text={notice}
        actions={<PrimaryButton content={t(texts.ok)} onPress={() => asked && start(asked)} />}
      />
    </>
  );
}
