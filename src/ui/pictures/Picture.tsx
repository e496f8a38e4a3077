import type { ComponentType } from 'react';
import { Drawing } from './Drawing';

/** A picture that is a component with its properties, as the records under `images` hold it. */
export interface Descriptor {
  component: ComponentType<Record<string, unknown>>;
  props: object;
}

export const show = <Props,>(component: ComponentType<Props>, props: Props) =>
  ({ component, props }) as unknown as Descriptor;

interface Props {
  /** A drawing of `@/assets/pictures` or an entry of `images`; nothing for a key without a picture. */
  of: string | Descriptor | undefined;
  width?: number;
  /** The ground it lies on. */
  on?: 'blue' | 'white';
  /** For icons. */
  color?: string;
}

/** Drawings name their colours and bring those for the blue page; these take their place on white. */
const onWhite: Readonly<Record<string, string>> = {
  disc: '#EAF6FE',
  'disc-fold': '#D6EEFC',
  shade: '#A9DBF8',
  cast: '#034170',
  paper: '#0091DA',
  'paper-fold': '#035FA4',
  'paper-back': '#034170',
  print: '#FFFFFF',
  'print-fold': '#BDE4FC',
  stop: '#F73D4A',
  'stop-fold': '#C3000E',
  mark: '#0091DA',
  'mark-fold': '#035FA4',
  name: '#034170',
};

/** Draws any picture of the app. Like an icon it is silent: the words beside it say what it shows. */
export function Picture({ of, width, on = 'blue', color }: Props) {
  if (!of) return null;
  if (typeof of === 'object') {
    const { component: Component, props } = of;
    return <Component {...props} {...(width && { size: width, width })} {...(color && { color })} on={on} />;
  }
  const xml = of.replace(/var\(--([\w-]+), (#\w+)\)/g, (_, name, blue) => (on === 'white' && onWhite[name]) || blue);
  const [, wide = 1, high = 1] = of.match(/viewBox="\S+ \S+ (\S+) (\S+)"/)?.map(Number) ?? [];
  const drawn = width ?? 120;
  return <Drawing xml={xml} width={drawn} height={(drawn * high) / wide} />;
}
