import { loadAsync } from 'expo-font';

/** The faces of the app under the names by which its styles call them. */
export const loadFonts = () =>
  loadAsync({
    'Lumaren-Light': require('@expo-google-fonts/anuphan/300Light/Anuphan_300Light.ttf'),
    'Lumaren-Regular': require('@expo-google-fonts/anuphan/400Regular/Anuphan_400Regular.ttf'),
    'Lumaren-Bold': require('@expo-google-fonts/anuphan/600SemiBold/Anuphan_600SemiBold.ttf'),
    'Prompt-Regular': require('@expo-google-fonts/prompt/400Regular/Prompt_400Regular.ttf'),
  });
