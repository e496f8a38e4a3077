import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { recordScreen, tapEvent } from '@/services/activity';
import { authPaths } from '@/services/authPaths';
import { asBearer, put } from '@/services/http';
import { tellRefusal } from '@/services/passwordChange';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { type MemberCode, MemberCodes, memberCodeLabels, missingCodes } from '@/ui/account/MemberCodes';
import { BluePage } from '@/ui/BluePage';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { LoadingModal } from '@/ui/LoadingModal';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';
import { changeAddress, type Member } from './member';

const texts = textTable({
  title: ['Please fill up your provident\nfund information', 'กรุณากรอกข้อมูล\nกองทุนสำรองเลี้ยงชีพ'],
  note: [
    'Noted:\nMember can find Company Code,\nEmployee Code and Reference Number\nin Reference Number document for\nProvident Fund online\nor Provident Fund statement.',
    'หมายเหตุ:\nสมาชิกสามารถนำข้อมูลรหัสบริษัท\nรหัสพนักงานและเลขที่อ้างอิงจากเอกสาร\nแจ้งเลขที่อ้างอิงเพื่อลงทะเบียนออนไลน์\nหรือใบรับรอง/แจ้งยอดสมาชิกกองทุน\nสำรองเลี้ยงชีพ',
  ],
  next: ['Next', 'ถัดไป'],
  incorrect: ['Incorrect Information', 'เกิดข้อผิดพลาดของข้อมูล'],
  check: [
    'The information is not correct. Please\ncheck this information and try to resubmit\nagain.\n',
    'ข้อมูลไม่ถูกต้อง\nกรุณาตรวจสอบข้อมูลเหล่านี้อีกครั้ง\n',
  ],
  edit: ['Edit information', 'แก้ไขข้อมูล'],
});

const [section, screen] = ['new to pvd flow', 'pvd member code'];
const elements: Readonly<Record<MemberCode, string>> = {
  company: 'company code',
  employee: 'employee code',
  reference: 'reference code',
};
const recordInput = (code: MemberCode, isRight: boolean) =>
  tapEvent('tap_input', {
    section,
    screen,
    element: elements[code],
    type: 'text input',
    more: { element_value: isRight },
  });

interface Answer {
  data: { Verify_Member_PVD_V2Result?: { ResultSatus?: string; UnitholderDetails?: Member[] } };
}

/** Where a member goes on, by what the fund knows of them. */
function leadOn(member: Member) {
  if (member.OKTA_Exist !== 'Y') return go('unable_user_in_okta');
  if (!member.FernlinkUser) return go('nomigrate');
  if (!member.Email) return changeAddress(member);
  if (member.Email_Dummy_Flag === 'Y') return go('unable_to_send_email_dummy');
  const { Email, UserRefNo: Refno } = member;
  go('confirm_email_forgot_pvd', { Email, Refno, UnitholderDetails: member, dataUnitholderDetail: member });
}

/** A member of a provident fund who has forgotten the user name proves the membership by three codes. */
export default function NoUserPvd() {
  const t = useText();
  const [codes, setCodes] = useState({ company: '', employee: '', reference: '' });
  const [busy, setBusy] = useState(false);
  const [isWrong, setWrong] = useState(false);
  useEffect(() => recordScreen(section, screen), []);

  const verify = async () => {
    const isHere = noteHere();
    const { company: InvestorCode, employee: EmployeeId, reference: ReferenceNumber } = codes;
    const answer = await put<Answer>(authPaths.verifyMember, {
      headers: asBearer(),
      params: { member: { InvestorCode, EmployeeId, ReferenceNumber } },
    });
    if (!isHere()) return;
    const { ResultSatus, UnitholderDetails } = answer.data?.Verify_Member_PVD_V2Result ?? {};
    const member = UnitholderDetails?.[0];
    if (ResultSatus === 'ERR') setWrong(true);
    else if (ResultSatus === 'SUC' && member) leadOn(member);
    else tellRefusal(answer);
  };
  const submit = () => {
    setBusy(true);
    verify().finally(() => setBusy(false));
  };
  const edit = () => {
    tapEvent('tap_button', {
      section,
      screen,
      element: 'edit information',
      location: 'member code error',
      type: 'icon',
    });
    setWrong(false);
  };
  if (busy) return <LoadingModal />;
  const [missing] = missingCodes(codes);
  return (
    <>
      <BluePage
        title={t(texts.title)}
        isForm
        leave={{ onPress: back }}
        footer={
          <AwaitingButton
            content={t(texts.next)}
            missing={missing !== undefined && { words: t(missing) }}
            onPress={submit}
            style={styles.next}
          />
        }
      >
        <View style={styles.codes}>
          <MemberCodes value={codes} onChange={setCodes} onCheck={recordInput} />
        </View>
        <AppText type="t14" style={styles.note}>
          {evenLines(t(texts.note))}
        </AppText>
      </BluePage>
      <Dialog
        visible={isWrong}
        title={t(texts.incorrect)}
        text={t(texts.check) + memberCodeLabels.map((label) => `\n- ${t(label)}`).join('')}
        actions={<PrimaryButton content={t(texts.edit)} onPress={edit} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  codes: { marginTop: size(24) },
  note: { marginTop: size(24), color: tone.white },
  next: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60) },
});
