import { type ComponentProps, useState } from 'react';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { recordTap, type Tap, tapEvent } from '@/services/activity';
import { makeKnown } from '@/services/makeKnown';
import { isKept } from '@/services/pvd/joining';
import { joiningRecords } from '@/services/pvd/joiningRecords';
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

type ReportedPage = Pick<Tap, 'section' | 'screen'>;

interface Props extends Omit<ComponentProps<typeof DopaCardForm>, 'busy' | 'record' | 'onNext'> {
  /** How the reports know the page, and by which other ones they know some of what is on it. */
  page: ReportedPage;
  elsewhere: Readonly<Record<string, ReportedPage>>;
  given: Partial<Joining>;
  typeCode: '1' | '2';
  /** "good" leads on to the code, anything else to the page that says why not. */
  check: (card: Card) => Promise<'good' | Next>;
}

/** Who a member is, by a paper. The web platform's members first read where their reports are from now on. */
export function IdentityForm({ page, elsewhere, given, typeCode, check, onLeave, ...form }: Props) {
  const t = useText();
  const [asked, setAsked] = useState<Card>();
  const [busy, setBusy] = useState(false);
  const { id, email } = store.getState().auth;

  const prove = async (card: Card) => {
    const { birthday: birthDate, firstNameTh: firstName, lastNameTh: lastName, numberId: no } = card;
    const identity = { birthDate, firstName, lastName, identification: { no, typeCode } };
    const isHere = noteHere();
    if (!(await makeKnown(getUnitholderId))) return;
    if (!(await isKept(joiningRecords.keepIdentity(id, identity)))) return;
    const found = await check(card);
    if (!isHere()) return;
    if (found !== 'good') return found && go(found[0], found[1]);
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
  const submit = (card: Card) => {
    recordTap({ ...page, element: 'next', type: 'icon' });
    if (given.FernlinkExist === 'Y') setAsked(card);
    else start(card);
  };
  const leave = () => {
    recordTap({ ...page, element: 'icon chevron left', type: 'icon' });
    onLeave();
  };
  const notice = [t(texts.member), given.UnitholderId, t(texts.email), email, t(texts.instead)].join('');
  return (
    <>
      <DopaCardForm
        {...form}
        busy={busy}
        record={(event, tap) => tapEvent(event, { ...(elsewhere[tap.element] ?? page), ...tap })}
        onNext={submit}
        onLeave={leave}
      />
      <Dialog
        visible={asked !== undefined}
        title={t(texts.title)}
        text={notice}
        actions={<PrimaryButton content={t(texts.ok)} onPress={() => asked && start(asked)} />}
      />
    </>
  );
}
