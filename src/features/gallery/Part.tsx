import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/** One component of a sheet, under its name. */
export const Part = ({
  name,
  note,
  onBlue,
  children,
}: {
  name: string;
  note?: string;
  onBlue?: boolean;
  children: ReactNode;
}) => (
  <View style={{ gap: size(8) }}>
    <AppText type="b14" style={onBlue && { color: tone.white }}>
      {name}
      {note && (
        <AppText type="t12" style={{ color: onBlue ? tone.white : tone.grey }}>
          {`  ${note}`}
        </AppText>
      )}
    </AppText>
    {children}
  </View>
);

/** A piece of the blue page, from edge to edge. */
export const OnBlue = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: size(-24) }}>
    <BluePage>
      <View style={{ padding: size(24), gap: size(24) }}>{children}</View>
    </BluePage>
  </View>
);
