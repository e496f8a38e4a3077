import { View } from 'react-native';
import { useText } from '@/store/hooks';
import { Icon } from './Icon';
import { Spin } from './Spin';
import { tone } from './theme';

/** What a screen reader says of any wait. */
export const waiting = { english: 'Please wait', thai: 'กรุณารอสักครู่' };

/** Something is on its way. */
export function Ring({ size = 24, color = tone.blue }: { size?: number; color?: string }) {
  const t = useText();
  return (
    <View role="progressbar" aria-label={t(waiting)} style={{ width: size, height: size }}>
      <Spin>
        <Icon name="wait" size={size} color={color} />
      </Spin>
    </View>
  );
}
