import { useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { atsTableTexts } from '@/shared/texts/directDebit';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { Figures } from '@/ui/ReceiptPage';
import { Completion } from '../Completion';
import { leaveFlow } from '../leaveFlow';

const texts = textTable({
  title: ['Congratulations {name},\nyou’re all set!', 'ยินดีด้วย {name} ทุก\nอย่างเรียบร้อยแล้ว! '],
  message: [
    "We'll notify you upon creation of\nyour units within the next business\nday. Your investment details has\nbeen sent to your email address.",
    'ท่านสามารถทำธุรกรรมด้วยการหัก\nเงินผ่านบัญชีที่ท่านสมัครไว้ได้ในวัน ทำการถัดไป',
  ],
  details: ['ATS details', 'รายละเอียดบริการตัดบัญชีอัตโนมัติ'],
});

interface Account {
  bankShortName: string;
  bankAccountNo: string;
  bankAccountName: string;
}

/** The account as it was handed in. */
function AtsDetailsTable({ bankShortName, bankAccountNo, bankAccountName }: Account) {
  const t = useText();
  return (
    <Figures
      figures={[
        [t(atsTableTexts.bankName), bankShortName, 'wide'],
        [t(atsTableTexts.accountNo), bankAccountNo, 'wide'],
        [t(atsTableTexts.accountName), bankAccountName, 'wide'],
      ]}
    />
  );
}

/** An account has been handed in. The company has yet to approve it. */
export default function FinishATS({ route: { params } }: PageProps<Account & { popToFund: boolean }>) {
  const t = useText();
  const name = useAppSelector(getName) ?? '';
  const [isOpen, setOpen] = useState(false);
  const {
    bankShortName = 'BANK_NAME',
    bankAccountNo = 'ACCOUNT_NUMBER',
    bankAccountName = 'ACCOUNT_NAME',
    popToFund,
  } = params ?? {};
  return (
    <Completion
      title={t(texts.title).replace('{name}', name)}
      message={t(texts.message)}
      details={{
        title: t(texts.details),
        isOpen,
        onChange: setOpen,
        children: <AtsDetailsTable {...{ bankShortName, bankAccountNo, bankAccountName }} />,
      }}
      onDone={() => leaveFlow(popToFund)}
    />
  );
}
