import type { ImageSourcePropType } from 'react-native';

/** A picture from the camera or the photo library. */
export interface Taken {
  uri: string;
  width: number;
  height: number;
}

/** The largest size that a picture is made to fit in, and how much of its detail is kept. */
export interface Fit {
  width: number;
  height: number;
  quality: number;
}

/** What is drawn over the middle of a picture. */
export interface Stamp {
  mark: ImageSourcePropType;
  /** Of the mark. */
  scale: number;
  /** Stands just below the middle. */
  words: string;
  fontSize: number;
  color: string;
}

/** Pictures of the photo library arrive in this size, and those of the camera in the next one. */
export const options: Fit = { width: 1200, height: 720, quality: 0.5 };
export const cameraSize: Fit = { width: 960, height: Number.POSITIVE_INFINITY, quality: 0.7 };
/** What is sent is no larger. */
export const uploadSize: Fit = { width: 1024, height: 768, quality: 0.7 };
