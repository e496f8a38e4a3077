import { useEffect, useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { openConversionMail } from '@/services/conversion/conversion';
import { newAddressRecords as records } from '@/services/credentials/newAddressRecords';
import { put, reasonOf } from '@/services/http';
import { customerPaths } from '@/services/paths/customerPaths';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { NewAddressForm } from '@/ui/account/NewAddressForm';
import { BelowLoader } from '@/ui/BelowLoader';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';

const texts = textTable({
  title: ['Enter your email', 'กรอกอีเมล'],
  note: ['Please enter an email you want to use ', 'กรุณาระบุอีเมล ที่ต้องการใช้งาน'],
  ok: ['Ok', 'ตกลง'],
  taken: ['You cannot use this Email', 'ท่านไม่สามารถใช้อีเมลนี้ได้'],
  why: [
    'due to duplicate email with other user accounts,\nPlease use another email\nfor using Varnel TH App',
    'เนื่องจากอีเมล ซ้ำกับบัญชีผู้ใช้งานอื่น\nกรุณาใช้อีเมลอื่น\nสำหรับการใช้บริการ Varnel TH',
  ],
  change: ['Change email', 'เปลี่ยนอีเมล'],
});

/** A customer of the earlier systems gives an address in place of none. A mail there confirms it. */
export default function EmailEntry({ route: { params: { message } = {} } }: PageProps<{ message: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const UserRefNo = useAppSelector(({ auth }) => auth.userRefNo);
  const [isTaken, setTaken] = useState(false);
  /** After an address of somebody else the form begins anew. */
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once, as the page opens
  useEffect(() => records.opened(message), []);

  const save = useWork(async (Email: string) => {
    records.submitted(Email);
    const params = { verifyEmail: { UserRefNo, Email } };
    const answer = await put<{ Verify_EmailResult: { ResultSatus?: string } }>(customerPaths.verifyNewEmail, {
      params,
    });
    const status = answer.Verify_EmailResult?.ResultSatus;
    if (status === 'SUC') await openConversionMail(Email);
    else if (status) setTaken(true);
    else dispatch(showAlert(reasonOf()));
  });
  const change = () => {
    records.changed();
    setTaken(false);
    setTries(tries + 1);
  };
  return (
    <BelowLoader waits={save.runs}>
      <NewAddressForm
        key={tries}
        title={t(texts.title)}
        note={t(texts.note)}
        button={t(texts.ok)}
        onSubmit={save.start}
      />
      <Dialog
        visible={isTaken}
        picture={<Icon name="info" size={size(48)} color={tone.blue} />}
        title={t(texts.taken)}
        text={t(texts.why)}
        actions={<PrimaryButton content={t(texts.change)} onPress={change} />}
      />
    </BelowLoader>
  );
}
