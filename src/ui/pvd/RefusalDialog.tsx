import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { PvdRefusal } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { size, tone } from '../theme';

const texts = textTable({
  title: ['Unable to process\nthe transaction', 'ไม่สามารถทำรายการได้'],
  period: ['Available period', 'ช่วงที่เปิดให้ทำรายการ'],
  close: ['Close', 'ปิด'],
});

/** Why the fund doesn't take a change now: in its own words, or in a sentence of the page, with the days on which it does. */
export interface Refusal extends Partial<PvdRefusal> {
  sentence?: TextEntry;
}

const day = (date: string) => dayjs(date).format('DD/MM/YYYY');

/** Tells it over the dimmed page, and closes by its button alone. */
export function RefusalDialog({ refusal, onClose }: { refusal?: Refusal; onClose: () => void }) {
  const t = useText();
  const { sentence, errorDesc_EN = '', errorDesc_TH = '', startDate, endDate } = refusal ?? {};
  return (
    <Dialog
      visible={refusal !== undefined}
      title={t(texts.title)}
      text={t(sentence ?? { english: errorDesc_EN, thai: errorDesc_TH })}
      actions={<PrimaryButton content={t(texts.close)} onPress={onClose} />}
    >
      {startDate && endDate && (
        <View style={styles.period}>
          <AppText type="t14" style={{ color: tone.grey }}>
            {t(texts.period)}
          </AppText>
          <AppText type="b16">{`${day(startDate)} - ${day(endDate)}`}</AppText>
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({ period: { alignItems: 'center', marginTop: size(16) } });
