import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageScroll } from '../PageScroll';
import { GradientBackground } from '../Screen';
import { size } from '../theme';
import { SuitabilityHeader } from './SuitabilityHeader';
import { Styles } from './suitabilityStyles';

interface Props extends ComponentProps<typeof SuitabilityHeader> {
  children: ReactNode;
}

/** A page of the assessment: its head stays, the rest scrolls. The level of one account stands on blue. */
export function SuitabilityPage({ children, ...head }: Props) {
  const { bottom } = useSafeAreaInsets();
  const page = (
    <>
      <SuitabilityHeader {...head} />
      <PageScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[Styles.mainContainer, { paddingBottom: Math.max(bottom, size(24)) + size(8) }]}
      >
        {children}
      </PageScroll>
    </>
  );
  if (head.account) return <GradientBackground>{page}</GradientBackground>;
  return <View style={Styles.container}>{page}</View>;
}
