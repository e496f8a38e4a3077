import { type ComponentProps, type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { store } from '@/store';
import { useAppDispatch } from '@/store/hooks';
import { resetAlert, showAlert } from '@/store/slices/global';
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
  const told = useRef('');
  return ({ words, place }: Missing) => {
    // What was told before has been seen to, or is told anew: nobody waits for its end.
    if (store.getState().globalReducer.alert?.message === told.current) dispatch(resetAlert());
    told.current = words;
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
