import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go, ref } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import { type Contacts, openConversionMail } from '@/services/conversion/conversion';
import { startAnew } from '@/services/session/session';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { EarlierCard } from '@/ui/account/EarlierCard';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Account verification method', 'เลือกช่องทางการยืนยันบัญชี'],
  hint: ['Please select method', 'กรุณาเลือกช่องทาง'],
  email: ['Email', 'อีเมล'],
  mobile: ['Phone number', 'หมายเลขโทรศัพท์'],
  notice: [
    'If your email and mobile number were\nincorrect, please press button below\nto do identity verification.',
    'หาก Email และหมายเลขโทรศัพท์\nของท่านไม่ถูกต้อง กรุณากดด้านล่าง\nเพื่อยืนยันตัวตน',
  ],
  byQuestions: ['Verify with personal questions', 'ยืนยันตัวตนด้วยคำถามส่วนบุคคล'],
  ok: ['Ok', 'ตกลง'],
});

const place = { section: 'soft onboarding flow', screen: 'greeting' };
export function leaveMethod() {
  tapEvent('tap_button', { ...place, element: 'icon chevron left', type: 'icon' });
  // Whoever goes on with an earlier proof has nothing below.
  if (ref.canGoBack()) back();
  else startAnew();
}

/** An investor whom the earlier systems reach in two ways chooses one. */
export default function ConfirmAccountByChoice({
  route: { params = {} },
}: PageProps<Contacts & { customerType: string }>) {
  const t = useText();
  const [chosen, setChosen] = useState<keyof Contacts>();
  const [busy, setBusy] = useState(false);

  const submit = async () => {
    const { email = '', mobile = '' } = params;
    if (chosen === 'mobile') go('Otp', { message: 'VerifyExistUser_cc_mobile_email', mobile, changeEmail: false });
    if (chosen !== 'email') return;
    setBusy(true);
    await openConversionMail(email).finally(() => setBusy(false));
  };
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leaveMethod }}
      footer={
        <Actions
          onBlue
          before={{ content: t(texts.byQuestions), onPress: () => go('SecretQuestion') }}
          action={{ content: t(texts.ok), busy, onPress: submit }}
        />
      }
    >
      <AppText type="t16" style={styles.hint}>
        {t(texts.hint)}
      </AppText>
      <View role="radiogroup" aria-label={t(texts.hint)} style={styles.cards}>
        {(['email', 'mobile'] as const).map((way) => (
          <EarlierCard
            key={way}
            sign="dot"
            title={t(texts[way])}
            text={params[way] ?? ''}
            isOn={chosen === way}
            onPress={() => setChosen(way)}
          />
        ))}
      </View>
      <AppText type="t14" style={styles.notice}>
        {evenLines(t(texts.notice))}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  cards: { gap: size(8), marginBottom: size(24) },
  notice: { marginTop: 'auto', marginBottom: size(16), color: tone.white, textAlign: 'center' },
});
