/*
 * Builds the frame around the assessment's pages. Props other than `children` go to
 * `SuitabilityHeader` as they are, so a new prop of the header needs no change here; `account` is
 * also read to choose the background.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageScroll } from '@/ui/PageScroll';
import { GradientBackground } from '@/ui/Screen';
import { SuitabilityHeader } from '@/ui/suitability/SuitabilityHeader';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { size } from '@/ui/theme';

interface Props extends ComponentProps<typeof SuitabilityHeader> {
  children: ReactNode;
}

/** A page of the assessment: its head stays, the rest scrolls. The level of one account stands on blue. */
export function SuitabilityPage({ children, ...head }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Built once for either background. The bottom padding takes the larger of the inset and
  // size(24), not their sum, and adds size(8).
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
