import type { ComponentProps, ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { useAppDispatch } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { useMakeRoom } from './PageScroll';
import { PrimaryButton } from './PrimaryButton';
import { size } from './theme';

export interface Missing {
  words: string;
  /** Where on the page it is. */
  place?: RefObject<ComponentRef<typeof View> | null>;
}

/** Says what is missing, and leads there. */
export function useTellMissing() {
  const dispatch = useAppDispatch();
  const makeRoom = useMakeRoom();
  return ({ words, place }: Missing) => {
    dispatch(showAlert(words));
    // Below the alert and the page's own head.
    place?.current?.measureInWindow((_left, top) => makeRoom(top - size(224)));
  };
}

interface Props extends Omit<ComponentProps<typeof PrimaryButton>, 'looksOff'> {
  missing?: Missing | false;
  /** It was pressed too early. */
  onMissing?: () => void;
}

/** Moves on once nothing is missing. Until then it looks off; a tap says what is missing, and leads there. */
export function AwaitingButton({ missing, onMissing, onPress, ...rest }: Props) {
  const tell = useTellMissing();
  if (!missing) return <PrimaryButton {...rest} onPress={onPress} />;
  const lead = () => {
    onMissing?.();
    tell(missing);
  };
  return <PrimaryButton {...rest} looksOff onPress={lead} />;
}
