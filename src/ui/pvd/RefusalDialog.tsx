/*
 * Turns a `Refusal` into a pop-up; the caller holds the refusal, and an undefined one hides it. An
 * order in the way adds a button that leads to its page and makes the closing button the lesser
 * one. The days are drawn only when both the first and the last are known.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { size, tone } from '../theme';
import { type Refusal, refusalTexts } from './refusals';

const texts = textTable({
  title: ['Unable to process\nthe transaction', 'ไม่สามารถทำรายการได้'],
  period: ['Available period', 'ช่วงที่เปิดให้ทำรายการ'],
  close: ['Close', 'ปิด'],
  details: ['More details', 'ดูรายละเอียดรายการ'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** Tells it over the dimmed page, and closes by its buttons alone. */
export function RefusalDialog({ refusal, onClose }: { refusal?: Refusal; onClose: () => void }) {
  const t = useText();
  // The empty object lets this run without a refusal, so the dialog can stay in place while
  // hidden.
  const { sentence, errorDesc_EN = '', errorDesc_TH = '', startDate, endDate, order, close } = refusal ?? {};
  // A `sentence` from the page wins over this. Without one, an order in the way gets the usual
  // pending text, and otherwise the fund's own description is shown.
  const own = order ? refusalTexts.pending : { english: errorDesc_EN, thai: errorDesc_TH };
  // Closing as well lets the caller clear its refusal, so the pop-up isn't still open when the
  // member comes back from the order.
  const open = () => {
    if (order) push(order[0], order[1]);
    onClose();
  };
  return (
    <Dialog
      visible={refusal !== undefined}
      title={t(texts.title)}
      text={t(sentence ?? own)}
      actions={
        <>
          {order && <PrimaryButton content={t(texts.details)} onPress={open} />}
          <PrimaryButton
            kind={order ? 'outline' : 'primary'}
            content={t(close ?? (order ? texts.cancel : texts.close))}
            onPress={onClose}
          />
        </>
      }
    >
      {startDate && endDate && (
        <View style={styles.period}>
          <AppText type="t14" style={{ color: tone.grey }}>
            {t(texts.period)}
          </AppText>
          <AppText type="b16">{`${dayInDigits(startDate)} - ${dayInDigits(endDate)}`}</AppText>
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({ period: { alignItems: 'center', marginTop: size(16) } });
