import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { size, tone } from '@/ui/theme';

/** One component of a sheet, under its name. */
export const Part = ({ name, note, children }: { name: string; note?: string; children: ReactNode }) => (
  <View style={{ gap: size(8) }}>
    <AppText type="b14">
      {name}
      {note && (
        <AppText type="t12" style={{ color: tone.grey }}>
          {`  ${note}`}
        </AppText>
      )}
    </AppText>
    {children}
  </View>
);
