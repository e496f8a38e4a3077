import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { useGoBack } from '@/ui/LeaveButton';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { FaqAnswer } from './FaqAnswer';
import type { FaqEntry } from './faqEntries';

/** One question with its whole answer. */
export default function FAQTopic({ route: { params } }: PageProps<{ data: FaqEntry }>) {
  const goBack = useGoBack();
  const entry = params?.data;
  return (
    <Screen header={<Header color={tone.ink} stepBarEnabled={false} onLeftPress={goBack} />} style={styles.page}>
      {entry && (
        <>
          <AppText type="b24" role="heading">
            {entry.question}
          </AppText>
          <FaqAnswer entry={entry} type="t16" />
          {entry.points?.map((point) => (
            <AppText key={point} type="t16">
              {point}
            </AppText>
          ))}
          {entry.terms && (
            <AppText type="t12" style={styles.terms}>
              {entry.terms}
            </AppText>
          )}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: size(16) }, terms: { color: tone.grey } });
