import warning from '@/assets/pictures/notice-warning';
import type { Language } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useLanguage } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size } from '../theme';

const texts = textTable({
  title: ['You accept and acknowledge that:', 'ท่านยอมรับและรับทราบว่า:'],
  accept: ['Accept', 'ยอมรับ'],
  reject: ['Reject', 'ปฏิเสธ'],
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
  /** What Escape and the phone's back button do. */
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
    <Dialog
      visible={visible}
      onClose={toggleModalVisible}
      picture={<Picture of={warning} on="white" width={size(120)} />}
      title={heading}
      text={description}
      actions={
        <>
          <PrimaryButton content={texts.accept[language]} onPress={onAcceptPress} />
          <PrimaryButton kind="outline" content={texts.reject[language]} onPress={onDeclinePress} />
        </>
      }
    />
  );
}

/** The same in the language of the app. */
export default function AcceptInLanguage(props: Omit<Props, 'language'>) {
  return <AcceptModal {...props} language={useLanguage()} />;
}
