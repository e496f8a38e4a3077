import assessment from '@/assets/pictures/notice-assessment';
import { go } from '@/navigation/go';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = {
  title: { english: 'Risk Assessment', thai: 'ทำแบบ\nประเมินความเสี่ยง' },
  text: {
    english: 'Please take risk assessment\nto get started',
    thai: 'กรุณาทำแบบประเมินความเสี่ยง\nเพื่อเริ่มต้นการใช้งาน',
  },
  start: { english: 'Take risk assessment', thai: 'ทำแบบประเมินความเสี่ยง' },
};

/** Nobody invests before the service knows how much risk they can take. */
export default function NewRiskAssessment() {
  const t = useText();
  return (
    <NoticePage
      picture={assessment}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.start), onPress: () => go('Questions', { screen: 'auto_risk' }) }}
    />
  );
}
