/*
 * Lays out the button that accepts terms and, if given, one that refuses them.
 */
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AwaitingButton } from '../AwaitingButton';
import type { Action } from '../NoticePage';
import { PrimaryButton } from '../PrimaryButton';
import { heightPercentageToDP, isPad, size, widthPercentageToDP } from '../theme';

const texts = textTable({
  mustAgree: ['Please read and accept the terms and conditions', 'กรุณาอ่านและยอมรับข้อตกลงและเงื่อนไข'],
});

/**
 * `TermsPage` passes undefined for `agrees` when it has no agreement to tick; the default of true
 * then leaves `accept` free. With false, `missing` carries the words that ask for the agreement.
 */
interface Props {
  accept: Action;
  refuse?: Action;
  /** False: the terms have not been agreed to yet, and `accept` says so. */
  agrees?: boolean;
}

/** The answer to terms, at the foot of their page. */
export function TermsButtons({ accept, refuse, agrees = true }: Props) {
  const t = useText();
  return (
    <View style={styles.buttons}>
      {refuse && <PrimaryButton {...refuse} kind="clear" style={styles.half} />}
      <AwaitingButton
        {...accept}
        missing={!agrees && { words: t(texts.mustAgree) }}
        style={refuse ? styles.half : styles.single}
      />
    </View>
  );
}

/**
 * Two buttons begin at 40% of the row each and share what is left. A single one has a fixed share
 * of the screen: 34% on a tablet, otherwise 60%.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: size(16),
    paddingBottom: heightPercentageToDP(4),
  },
  single: { width: widthPercentageToDP(isPad ? 34 : 60) },
  half: { flexGrow: 1, flexBasis: '40%' },
});
