/*
 * Tells the customer that the risk assessment has expired and leads to Unitholder_Risk_List, where
 * 'feed' brings the wording for a repeated assessment and, if a level is known, the button to keep
 * it.
 */
import warning from '@/assets/pictures/notice-warning';
import { go } from '@/navigation/go';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = {
  title: {
    english: 'Sorry\nYour current risk assessment\nis reached due date',
    thai: 'ขออภัย\nแบบประเมินความเสี่ยง\nของท่านครบกำหนดแล้ว',
  },
  text: { english: 'Please retake risk assessment', thai: 'กรุณาทำแบบประเมินความเสี่ยงใหม่' },
  start: { english: 'Take risk assessment', thai: 'ทำแบบประเมินความเสี่ยง' },
};

/** A risk level holds for two years. */
export default function RiskExpired() {
  const t = useText();
  return (
    <NoticePage
      picture={warning}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.start), onPress: () => go('Unitholder_Risk_List', { screen: 'feed' }) }}
    />
  );
}
