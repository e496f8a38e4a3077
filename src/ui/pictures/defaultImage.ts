import { Image, Platform } from 'react-native';
import defaultFeed from '@/assets/photos/default-feed.png';
import defaultFund from '@/assets/photos/default-fund.jpg';

const addressOf = (picture: typeof defaultFund) =>
  Platform.OS === 'web' ? String(picture) : (Image.resolveAssetSource(picture)?.uri ?? '');

/** The addresses of the pictures that stand in for one that is missing: of a fund, and of an article. */
export const DefaultImageUri = addressOf(defaultFund);
export const DefaultArticleUri = addressOf(defaultFeed);
