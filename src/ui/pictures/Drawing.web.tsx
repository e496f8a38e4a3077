import type { DrawingProps } from './Drawing';

const still = { display: 'block', flexShrink: 0 } as const;

/** A browser reads a vector picture itself, many times faster than any script takes it apart. */
export const Drawing = ({ xml, width, height }: DrawingProps) => (
  // biome-ignore lint/security/noDangerouslySetInnerHtml: drawings come from the app's own files, never from outside
  <svg aria-hidden width={width} height={height} style={still} dangerouslySetInnerHTML={{ __html: xml }} />
);
