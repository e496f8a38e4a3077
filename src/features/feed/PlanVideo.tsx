/*
 * Shows a card with the video of a plan, its title and the day of its last update, in the language
 * of the app. It shows nothing unless the plan is marked 'show' and has a link.
 */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { SimpleAdvisoryPlan } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { size, tone } from '@/ui/theme';
import { VideoPlayer } from '@/ui/VideoPlayer';

/** Explains a plan, where there is a video of it. */
export function PlanVideo({ plan }: { plan: SimpleAdvisoryPlan }) {
  const inThai = useLanguage() === 'thai';
  const { video_url: link, video_show, updated_date: date } = plan;
  if (video_show !== 'show' || !link) return null;
  const title = (inThai ? plan.desc_video_th : plan.desc_video_en) ?? '';
  // Without a date dayjs takes the present moment, which is valid, so the date itself is checked
  // as well before a day is shown. Thai readers get the Buddhist year: 2024 + 543 = 2567.
  const day = dayjs(date);
  return (
    <Card style={styles.card}>
      <VideoPlayer waits link={link} title={title} />
      <AppText type="b14" style={styles.title}>
        {title}
      </AppText>
      {date && day.isValid() && (
        <AppText type="t12" style={styles.date}>
          {`${day.format('DD/MM')}/${day.year() + (inThai ? 543 : 0)}`}
        </AppText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, paddingBottom: size(16), overflow: 'hidden' },
  title: { marginTop: size(16), marginHorizontal: size(16) },
  date: { marginHorizontal: size(16), color: tone.grey },
});
