import { BackHandler } from 'react-native';

/** The phone's back button does nothing, unless a page or a layer takes it for itself. */
export function followBackButton(_press: () => void, _onStep: (work: () => void) => () => void) {
  const button = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => button.remove();
}
