/*
 * Tells the customer, in the language that useText picks, that an expired ID card stops the
 * application, and offers one button. That button calls goToTab without naming a tab, so the
 * choice of tab is left to that function.
 */
import refused from '@/assets/pictures/notice-refused';
import { goToTab } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

/**
 * In each pair the English text comes first and the Thai one second; the line breaks are set by
 * hand for each language.
 */
const texts = textTable({
  title: ['Unfortunately,\nyou cannot open\na mutual fund account.', 'ขออภัย\nท่านไม่สามารถเปิดบัญชี\nกองทุนรวมได้'],
  text: [
    'We found that your ID card is expired\nPlease update your ID card and open\nan account again.',
    'เนื่องจากบัตรประชาชนของท่านหมดอายุ\nกรุณาอัปเดตข้อมูลบัตรประชาชน\nและทำการเปิดบัญชีอีกครั้ง',
  ],
  ok: ['OK', 'ตกลง'],
});

/** With an ID card that has expired nobody opens an account. */
export default function IdCardExpired() {
  const t = useText();
  return (
    <NoticePage
      picture={refused}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.ok), onPress: () => goToTab() }}
    />
  );
}
