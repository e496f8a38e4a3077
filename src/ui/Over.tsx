import { Component, createContext, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { drawLayer, type Place, pageContexts, places, removeLayer } from './layers';
import { Settling } from './Settling';

export interface OverProps {
  /** Said by a screen reader as it opens. Without it the layer only lies there: what is behind it stays in reach. */
  label?: string;
  place?: Place;
  /** The phone's back button, or Escape. Without it the layer stays until what stands on it has been answered. */
  onClose?: () => void;
  children: ReactNode;
}

const Height = createContext(0);

/** Leaves an error to the page that the layer belongs to. */
class Guard extends Component<{ tell: (failure: { error: unknown }) => void; children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    this.props.tell({ error });
  }
  override render() {
    return !this.state.failed && this.props.children;
  }
}

/** A layer over the whole app: what lies behind it can't be reached while it is there. It shares the context of its page. */
export function Over({ label, place = 'sheet', onClose, children }: OverProps) {
  const id = useId();
  const height = Math.max(places.indexOf(place), use(Height));
  const [failure, tell] = useState<{ error: unknown }>();
  // A context that comes with a part of the app loaded meanwhile would draw an open layer anew, in the middle of its motion.
  const [contexts] = useState(() => [...pageContexts]);
  const isModal = label !== undefined;
  let content = (
    <Height value={height}>
      <Guard tell={tell}>{isModal ? <Settling>{children}</Settling> : children}</Guard>
    </Height>
  );
  for (const Shared of contexts) content = <Shared value={use(Shared)}>{content}</Shared>;
  useLayoutEffect(() => drawLayer({ id, height, label, onClose, content }));
  useLayoutEffect(() => () => removeLayer(id), [id]);
  useLayoutEffect(() => {
    if (isModal && Platform.OS !== 'web') Keyboard.dismiss();
  }, [isModal]);
  if (failure) throw failure.error;
  return null;
}
