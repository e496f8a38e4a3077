import { useNavigation, useRoute } from '@react-navigation/native';

/** Whether the page is the first one of a tab: the bar leads on from there, and nothing leads back. */
export function useOpensTab() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { type, routes } = navigation.getState() ?? {};
  return type === 'tab' || (routes?.[0]?.key === key && navigation.getParent()?.getState()?.type === 'tab');
}
