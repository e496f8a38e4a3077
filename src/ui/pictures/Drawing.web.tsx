import type { DrawingProps } from './Drawing';

const still = { display: 'block', flexShrink: 0 } as const;

/** A browser reads a vector picture itself, many times faster than any script takes it apart. */
export function Drawing({ xml, width, height }: DrawingProps) {
  const file = xml.replace('<svg ', '<svg xmlns="http://www.w3.org/2000/svg" ');
  return (
    <img src={`data:image/svg+xml,${encodeURIComponent(file)}`} width={width} height={height} alt="" style={still} />
  );
}
