import { StyleSheet, View } from 'react-native';
import { callCenter } from '@/platform/callCenter';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { type Action, NoticePage } from './NoticePage';
import type { Descriptor } from './pictures/Picture';
import { size, tone } from './theme';

export const callWords = { english: 'Contact Call Center', thai: 'ติดต่อ ฝ่ายบริการลูกค้า' };

/** The button that calls them. The phone asks no further. */
export function useCallCenter(onCall?: () => void, words: TextEntry = callWords): Action {
  const t = useText();
  const dial = () => {
    onCall?.();
    callCenter();
  };
  const content = (
    <View style={styles.call}>
      <Icon name="headset" size={size(24)} color={tone.white} />
      <AppText type="b16" style={styles.words}>
        {t(words)}
      </AppText>
    </View>
  );
  return { content, label: t(words), onPress: dial };
}

interface Props {
  picture: string | Descriptor;
  title: string;
  text: string;
  /** Of the button. */
  words?: TextEntry;
  link: { content: string; onPress: () => void };
}

/** Only the call centre can help here. */
export const CallCenterNotice = ({ words, ...notice }: Props) => (
  <NoticePage {...notice} action={useCallCenter(undefined, words)} />
);

const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  words: { color: tone.white },
});
