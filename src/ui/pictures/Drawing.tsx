import { SvgXml } from 'react-native-svg';

export interface DrawingProps {
  xml: string;
  width: number;
  height: number;
}

/** Draws a vector picture from its text. */
export const Drawing = ({ xml, width, height }: DrawingProps) => (
  <SvgXml xml={xml} override={{ width, height, 'aria-hidden': true }} />
);
