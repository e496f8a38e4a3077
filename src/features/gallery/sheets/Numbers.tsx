/*
 * Shows the one-time code field, the resend button and the amount pad on the blue ground. Two
 * strings of local state tie the samples together: the code typed into the first field, which the
 * resend button empties, and the amount reported by the first pad.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { words } from '@/shared/texts/words';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { CodeField } from '@/ui/CodeField';
import { NumberPad } from '@/ui/order/NumberPad';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size } from '@/ui/theme';
import { OnBlue, Part } from '../Part';

const texts = textTable({
  code: ['OTP', 'รหัส OTP'],
  wrong: ['Failed to validate OTP', 'หมายเลข OTP ของท่านไม่ถูกต้อง'],
  fund: ['Varnel Short-Term Fixed Income', 'วาร์\u2060เนล ตราสารหนี้ระยะสั้น'],
  thb: words.thb,
  units: words.units,
});

/** One-time codes and the pads for amounts. */
export default function Numbers() {
  const t = useText();
  const [code, setCode] = useState('');
  // Shown as the note of the first NumberPad part, so what the pad hands to onPress can be read
  // there. It stays empty until then; the initial 50000.00 is not copied into it.
  const [amount, setAmount] = useState('');
  // The second pad starts at 900.0000 with a maxValue of 500, so it opens above its limit. The
  // negative margins widen both pads by 24 on either side.
  return (
    <OnBlue>
      <Part name="CodeField" onBlue>
        <CodeField label={t(texts.code)} value={code} onChange={setCode} onBlue />
        <CodeField label={t(texts.code)} value="482" onChange={setCode} onBlue />
        <CodeField label={t(texts.code)} value="482917" onChange={() => {}} error={t(texts.wrong)} onBlue />
      </Part>
      <Part name="PrimaryButton" onBlue>
        <PrimaryButton content={`${t(codeTexts.resend)} (24${t(codeTexts.seconds)})`} disabled />
        <PrimaryButton content={t(codeTexts.resend)} onPress={() => setCode('')} />
      </Part>
      <Part name="NumberPad" note={amount} onBlue>
        <View style={{ marginHorizontal: size(-24) }}>
          <NumberPad title={t(texts.fund)} denomination={t(texts.thb)} initAmount="50000.00" onPress={setAmount} />
        </View>
      </Part>
      <Part name="NumberPad" note="isInUnits, maxValue" onBlue>
        <View style={{ marginHorizontal: size(-24) }}>
          <NumberPad
            title={t(texts.fund)}
            denomination={t(texts.units)}
            isInUnits
            initAmount="900.0000"
            maxValue={500}
          />
        </View>
      </Part>
    </OnBlue>
  );
}
