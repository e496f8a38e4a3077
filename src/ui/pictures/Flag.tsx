import { View } from 'react-native';
import { Path, Svg } from './lines';

const red = '#C8283C';
const navy = '#2B2A5E';
const cross = 'm0 0 20 20M20 0 0 20';
const plus = 'M10 0v20M0 10h20';

const flags = {
  th: (
    <>
      <Path fill={red} d="M0 0h20v20H0z" />
      <Path fill="#fff" d="M0 3.4h20v13.2H0z" />
      <Path fill={navy} d="M0 6.7h20v6.6H0z" />
    </>
  ),
  en: (
    <>
      <Path fill={navy} d="M0 0h20v20H0z" />
      <Path stroke="#fff" strokeWidth={4} d={cross} />
      <Path stroke={red} strokeWidth={1.4} d={cross} />
      <Path stroke="#fff" strokeWidth={6.4} d={plus} />
      <Path stroke={red} strokeWidth={3.6} d={plus} />
    </>
  ),
};

/** The flag of a language, round. */
export function Flag({ of, size = 20 }: { of: keyof typeof flags; size?: number }) {
  return (
    <View aria-hidden style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
      <Svg width={size} height={size} viewBox="0 0 20 20">
        {flags[of]}
      </Svg>
    </View>
  );
}
