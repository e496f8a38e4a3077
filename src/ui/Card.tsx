import { StyleSheet } from 'react-native';
import { TapCard, type TapCardProps } from './TapCard';
import { size, tone } from './theme';

/** What belongs together, white on the grey page. A chosen one has a line around it. */
export const Card = ({ chosen, style, ...rest }: TapCardProps & { chosen?: boolean }) => (
  <TapCard borderColor={tone.blue} borderWidth={chosen ? 2 : 0} {...rest} style={[styles.card, style]} />
);

const styles = StyleSheet.create({ card: { padding: size(16) } });
