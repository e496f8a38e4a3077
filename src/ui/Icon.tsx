import { type IconName, icons } from '@/assets/icons';
import { Path, Svg } from './pictures/lines';
import { tone } from './theme';

export type { IconName };

interface Props {
  name: IconName;
  size?: number;
  color?: string;
}

const restOfRound = 'M12 3.5a8.5 8.5 0 1 1-8.5 8.5';

/** A line drawing in the colour of its text. The control or the text beside it says what it means. */
export function Icon({ name, size = 24, color = tone.ink }: Props) {
  const waits = name === 'wait';
  // The line is 1.5 wide up to the full size of 24, then grows to 2 and no further.
  const width = waits ? 2 : Math.min(2, Math.max(1.5, size / 16));
  const line = {
    stroke: color,
    strokeWidth: (width * 24) / size,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    fill: 'none',
  } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      {waits && <Path d={restOfRound} {...line} strokeOpacity={0.3} />}
      <Path d={icons[name]} {...line} />
    </Svg>
  );
}
