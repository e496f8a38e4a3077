import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CheckButton } from './CheckButton';
import { size } from './theme';

interface Props extends Omit<ComponentProps<typeof CheckButton>, 'icon' | 'style'> {
  buttonStyle?: StyleProp<ViewStyle>;
}

/** The round arrow that confirms a step. */
export const NextButton = ({ buttonStyle, ...rest }: Props) => (
  <CheckButton checkIconSize={size(26)} {...rest} icon="arrow" style={buttonStyle} />
);
