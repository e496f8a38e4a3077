/*
 * Draws a button that first opens a question, and calls `onConfirm` only after a second press
 * inside that dialog. Whether the question is open is the one state here, so the page around it
 * needn't keep track. Taking the order back is left to the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import question from '@/assets/pictures/notice-question';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size, widthPercentageToDP } from '../theme';

const texts = textTable({
  cancel: ['Cancel order', 'ยกเลิกการทำรายการ'],
  confirm: ['Please click “Ok” to cancel the order', 'กรุณากด ’ยืนยัน’ เพื่อยกเลิกการทำรายการ'],
  ok: ['Ok', 'ยืนยัน'],
  close: ['Cancel', 'ยกเลิก'],
});

interface Props {
  onConfirm: () => void;
  /** Of the question, if not the words of the button. */
  title?: TextEntry;
}

/** Takes an order back, once that was confirmed. */
export function CancelOrder({ onConfirm, title = texts.cancel }: Props) {
  const t = useText();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  // The dialog closes first, so it doesn't stay open over whatever `onConfirm` does next. The
  // callback is given no way to report back: a failure after this point is for the caller to show.
  const confirm = () => {
    close();
    onConfirm();
  };
  return (
    <>
      <PrimaryButton kind="undo" content={t(texts.cancel)} onPress={() => setAsking(true)} style={styles.button} />
      <Dialog
        visible={isAsking}
        onClose={close}
        picture={<Picture of={question} on="white" width={size(120)} />}
        title={t(title)}
        text={t(texts.confirm)}
        actions={
          <>
            <PrimaryButton content={t(texts.ok)} onPress={confirm} />
            <PrimaryButton kind="outline" content={t(texts.close)} onPress={close} />
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: widthPercentageToDP(60), marginTop: size(32) },
});
