/*
 * Fills the page with a notice when the camera is not available to the app, with a button to allow
 * it and an arrow to leave. It decides nothing itself: the parent's callbacks do the work, and a
 * second action is passed through as it came.
 */
import { Platform } from 'react-native';
import warning from '@/assets/pictures/notice-warning';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { type Action, NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['The camera can’t be used', 'ไม่สามารถใช้กล้องได้'],
  allow: ['Please allow this app to use the camera.', 'กรุณาอนุญาตให้แอปใช้กล้อง'],
  settings: ['Go to setting', 'ไปที่การตั้งค่า'],
  again: ['Try again', 'ลองอีกครั้ง'],
});

interface Props {
  onAllow: () => void;
  onLeave: () => void;
  /** Another way to a picture. */
  second?: Action;
}

/** Stands in the place of the camera while the app may not use it. */
export function NoCamera({ onAllow, onLeave, second }: Props) {
  // The main button calls onAllow on each platform, and just its words differ: "Try again" on the
  // web, "Go to setting" elsewhere.
  const t = useText();
  return (
    <NoticePage
      picture={warning}
      header={<Header stepBarEnabled={false} onLeftPress={onLeave} />}
      title={t(texts.title)}
      text={t(texts.allow)}
      action={{ content: t(Platform.OS === 'web' ? texts.again : texts.settings), onPress: onAllow }}
      second={second}
    />
  );
}
