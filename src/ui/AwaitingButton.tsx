import type { ComponentProps, ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { useAppDispatch } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { useLeadTo } from './PageScroll';
import { PrimaryButton } from './PrimaryButton';

export interface Missing {
  words: string;
  /** Where on the page it is, if not in a field that says so by itself. */
  place?: RefObject<ComponentRef<typeof View> | null>;
}

/** Says what is missing, and leads there. */
export function useTellMissing() {
  const dispatch = useAppDispatch();
  const leadTo = useLeadTo();
  return ({ words, place }: Missing) => {
    dispatch(showAlert(words));
    leadTo(place);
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
