import { Image, Platform } from 'react-native';
import defaultFund from '@/assets/photos/default-fund.jpg';

/** The address of the picture that stands in for one that is missing. */
export const DefaultImageUri =
  Platform.OS === 'web' ? String(defaultFund) : (Image.resolveAssetSource(defaultFund)?.uri ?? '');
