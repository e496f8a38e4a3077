import { ScrollView, StyleSheet, View } from 'react-native';
import type { Language } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useLanguage } from '@/store/hooks';
import { AppText } from '../AppText';
import { DialogLayer } from '../Dialog';
import { Icon } from '../Icon';
import { Button } from '../Pill';
import { TapArea } from '../TapArea';
import { radius, shadow, size, tone } from '../theme';

const texts = textTable({
  title: ['You accept and acknowledge that:', 'ท่านยอมรับและรับทราบว่า:'],
  accept: ['Accept', 'ยอมรับ'],
  reject: ['Reject', 'ปฏิเสธ'],
  close: ['Close', 'ปิด'],
});

interface Props {
  visible: boolean;
  /** The warning, as the service words it. */
  description?: string;
  thaiTitle?: string;
  englishTitle?: string;
  /** Where the language has no title of its own. */
  title?: string;
  onAcceptPress?: () => void;
  onDeclinePress?: () => void;
  toggleModalVisible: () => void;
  language: Language;
}

/** Asks whether the customer takes a risk. It only tells what was pressed: its page decides what follows. */
export function AcceptModal({
  visible,
  description = 'The Fund you wish to invest has higher risk level than your risk profile or this investment may not be as per the recommendation given by the Management Company.',
  thaiTitle = texts.title.thai,
  englishTitle = texts.title.english,
  title = texts.title.english,
  onAcceptPress,
  onDeclinePress,
  toggleModalVisible,
  language,
}: Props) {
  const heading = (language === 'thai' ? thaiTitle : englishTitle) || title;
  return (
    <DialogLayer visible={visible} label={heading} onClose={toggleModalVisible}>
      <View style={styles.card}>
        <TapArea label={texts.close[language]} hitSlop={size(12)} onPress={toggleModalVisible} style={styles.close}>
          <Icon name="x" size={size(24)} color={tone.blue} />
        </TapArea>
        <AppText role="heading" style={styles.title}>
          {heading}
        </AppText>
        <ScrollView style={styles.words} bounces={false}>
          <AppText type="t16">{description}</AppText>
        </ScrollView>
        <View style={styles.buttons}>
          <Button title={texts.accept[language]} onPress={onAcceptPress} style={styles.button} />
          <Button
            outline
            title={texts.reject[language]}
            onPress={onDeclinePress}
            style={{ ...styles.button, ...styles.reject }}
          />
        </View>
      </View>
    </DialogLayer>
  );
}

/** The same in the language of the app. */
export default function AcceptInLanguage(props: Omit<Props, 'language'>) {
  return <AcceptModal {...props} language={useLanguage()} />;
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    padding: size(24),
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  close: { alignSelf: 'flex-end', opacity: 0.2 },
  title: { marginTop: size(8), fontSize: size(22), lineHeight: size(32), fontWeight: '700' },
  words: { flexGrow: 0, marginVertical: size(16) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
  reject: { backgroundColor: tone.white, borderWidth: 2 },
});
