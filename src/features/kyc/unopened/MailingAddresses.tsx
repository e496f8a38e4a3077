import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { wordsOf } from '@/ui/account/accountWords';
import { EarlierCard } from '@/ui/account/EarlierCard';
import { evenLines } from '@/ui/evenLines';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';

const texts = textTable({
  title: ['Mailing Address', 'ที่อยู่ในการจัดส่งเอกสาร'],
  lead: ['Please complete your\n mail address details', 'ที่อยู่ในการจัดส่งเอกสารบัญชีกองทุนรวม'],
  note: ['Mailing Address', 'รายการที่ทำธุรกรรม\nบน Mobile App ทั้งหมด จะถูกส่งไปยังอีเมล\nที่ท่านเลือกยืนยันบัญชีมา'],
  // In both languages
  all: ['เปลี่ยนที่อยู่ในการจัดส่งเอกสารกับ\nทุกบัญชีผู้ถือหน่วยลงทุน', 'เปลี่ยนที่อยู่ในการจัดส่งเอกสารกับ\nทุกบัญชีผู้ถือหน่วยลงทุน'],
});
const records = kycRecords({ taps: 'step 4 mailing address info' });

/** The accounts that come along. One address can be given for all of them; as they stand, theirs stay. */
export default function MailingAddresses() {
  const t = useText();
  const accounts = useAppSelector(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink?.unitHolderAll) ?? [];
  const leave = () => {
    records.left();
    go('Converted_step_3', { message: 'go back' });
  };
  return (
    <KycStep step={4} marker={false} title={texts.title} lead={texts.lead} onLeave={leave}>
      <AppText type="t16" style={styles.note}>
        {evenLines(t(texts.note))}
      </AppText>
      <View style={styles.accounts}>
        {accounts.map((account) => (
          <EarlierCard key={account.UnitholderId} {...wordsOf(account, t)} />
        ))}
      </View>
      {accounts.length > 1 && (
        <View style={styles.all}>
          <WordsButton
            content={t(texts.all)}
            type="b16"
            color={tone.white}
            onPress={() => go('Converted_step_4_change_all', { message: '' })}
          />
        </View>
      )}
      <NextStep onPress={() => go('Converted_step_5', { message: '' })} />
    </KycStep>
  );
}

const styles = StyleSheet.create({
  note: { color: tone.white },
  accounts: { gap: size(16), marginVertical: size(24) },
  all: {
    alignItems: 'center',
    marginBottom: size(24),
    paddingTop: size(24),
    borderTopWidth: 1,
    borderColor: tone.white,
  },
});
