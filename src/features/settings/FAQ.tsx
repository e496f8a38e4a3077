import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { mapFaq } from '@/shared/texts/help';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { useGoBack } from '@/ui/LeaveButton';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { FaqAnswer } from './FaqAnswer';
import { faqEntries } from './faqEntries';

/** What customers ask most, each with the beginning of its answer. */
export default function FAQ() {
  const t = useText();
  const language = useLanguage();
  const goBack = useGoBack();
  return (
    <Screen
      header={<Header color={tone.ink} stepBarEnabled={false} headerTitle={t(mapFaq.search)} onLeftPress={goBack} />}
    >
      <AppText type="b16" role="heading" style={styles.heading}>
        {t(mapFaq.recommended)}
      </AppText>
      <Card style={styles.list}>
        {faqEntries[language].map((entry, index) => (
          <TapArea
            key={entry.question}
            onPress={() => push('Topic', { data: entry })}
            style={(pressed) => [styles.entry, index > 0 && styles.rule, pressed && styles.pressed]}
          >
            <View style={styles.words}>
              <AppText type="b16">{entry.question}</AppText>
              <FaqAnswer entry={entry} type="t14" numberOfLines={2} style={styles.answer} />
            </View>
            <Icon name="right" size={size(24)} color={tone.blue} />
          </TapArea>
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: size(16) },
  list: { paddingVertical: size(8) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(16), paddingVertical: size(16) },
  rule: { borderTopWidth: 1, borderColor: tone.line },
  pressed: { opacity: 0.5 },
  words: { flex: 1, gap: size(8) },
  answer: { color: tone.grey },
});
