import { back, go } from '@/navigation/go';
import { applicationSections } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getUnitholderId, isForeigner } from '@/store/selectors';
import { accountTexts } from '@/ui/account/AccountRow';
import { MenuPage } from '@/ui/MenuPage';
import { Row } from '@/ui/Row';

const unitholder = { english: 'Unitholder Number: ', thai: 'เลขผู้ถือหน่วยลงทุน : ' };

const pages = textTable({
  InformationScreen: ['Personal Details', 'ข้อมูลส่วนตัว'],
  IdCardAddress: ['Address on ID card', 'ที่อยู่ตามบัตรประชาชน'],
  CurrentLocation: ['Current Address', 'ที่อยู่ปัจจุบัน'],
  SourceIncome: ['Source of Income', 'แหล่งที่มารายได้'],
  WorkLocation: ['Workplace Address', 'ที่อยู่สถานที่ทำงาน'],
  DocumentLocation: ['Mailing Address', 'ที่อยู่ในการจัดส่งเอกสาร'],
  BankDetailScreen: ['Bank Details', 'ข้อมูลธนาคาร'],
});
const names = Object.keys(pages) as (keyof typeof pages)[];

/** What the company has on record about the holder of the account. */
export default function Account_detail() {
  const t = useText();
  const account = useAppSelector(getUnitholderId) ?? '';
  const hasPassport = useAppSelector(isForeigner);
  return (
    <MenuPage title={t(accountTexts.mutualFund)} note={t(unitholder) + account} onLeave={back} side={7}>
      {names.map((name) => {
        const title = name === 'IdCardAddress' && hasPassport ? applicationSections.passportAddress : pages[name];
        return <Row key={name} onBlue title={t(title)} onPress={() => go(name)} />;
      })}
    </MenuPage>
  );
}
