import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import offline from '@/assets/pictures/notice-offline';
import { useAppSelector, useText } from '@/store/hooks';
import { PrimaryButton } from './PrimaryButton';
import { Picture } from './pictures/Picture';
import { StateNotice } from './StateNotice';
import { tone, widthPercentageToDP } from './theme';

const texts = {
  sorry: { english: 'Sorry', thai: 'ขออภัย' },
  couldNotLoad: {
    english: 'Connection Error\nPlease try again.',
    thai: 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง',
  },
  again: { english: 'Try again', thai: 'ลองอีกครั้ง' },
};

interface Props {
  onRetry: () => void;
  /** What the service has said against it. */
  reason?: string;
  onBlue?: boolean;
  /** Of a part of the page: there is no room for the picture. */
  small?: boolean;
}

/**
 * What the page needs could not be read: the service refused it, or gave no answer in time. It is asked for again by the
 * button, and by itself when the network comes back. What only a lost connection cut short, `services/http.ts` repeats.
 */
export function PageTrouble({ onRetry, reason, onBlue, small }: Props) {
  const t = useText();
  const online = useAppSelector((state) => state.globalReducer.isInternetReached);
  const before = useRef(online);
  useEffect(() => {
    if (online && before.current === false) onRetry();
    before.current = online;
  }, [online, onRetry]);
  return (
    <View style={{ flex: 1, backgroundColor: onBlue || small ? undefined : tone.page }}>
      <StateNotice
        fill
        onBlue={onBlue}
        picture={small ? undefined : <Picture of={offline} on={onBlue ? 'blue' : 'white'} width={120} />}
        title={t(texts.sorry)}
        text={reason || t(texts.couldNotLoad)}
        action={
          <PrimaryButton
            kind={onBlue ? 'white' : 'primary'}
            content={t(texts.again)}
            onPress={onRetry}
            style={{ width: widthPercentageToDP(60) }}
          />
        }
      />
    </View>
  );
}
