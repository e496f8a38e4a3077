import { PrimaryButton } from '@/ui/PrimaryButton';

/** Adds to a list, on blue. */
export const DashedButton = ({ content, onPress }: { content: string; onPress: () => void }) => (
  <PrimaryButton kind="clear" content={content} onPress={onPress} style={{ borderStyle: 'dashed' }} />
);
