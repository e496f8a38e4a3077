import type { ComponentProps } from 'react';
import { Platform, type TextStyle } from 'react-native';
import { AppText } from './AppText';

export interface StyledPart {
  style: string;
  text: string;
}

const styles: Readonly<Record<string, TextStyle>> = {
  bold: { fontWeight: '800' },
  underline: { textDecorationLine: 'underline' },
  redColor: { color: 'red' },
};

/** One paragraph of a text with places like "{0}", which the parts fill in their order, each in its style. */
export function applyTextStyle(
  text: string,
  parts: readonly StyledPart[],
  paragraph?: Omit<ComponentProps<typeof AppText>, 'children'>,
) {
  const pieces = text.split(/\{\d+\}/);
  const places = Math.max(pieces.length, parts.length + 1);
  return (
    <AppText {...paragraph}>
      {Array.from({ length: places }, (_, place) => {
        const part = parts[place];
        return [
          pieces[place],
          part && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
            <AppText key={place} style={styles[part.style] ?? { fontStyle: 'italic' }}>
              {Platform.OS === 'android' ? part.text.trimEnd() : part.text}
            </AppText>
          ),
        ];
      })}
    </AppText>
  );
}
