import { StyleSheet, View } from 'react-native';
import { config } from '@/platform/config';
import { WebPage } from '@/platform/WebPage';
import { Arriving } from './Arriving';
import { extractVideoId } from './extractVideoId';
import { size, tone } from './theme';
import { useInFront } from './useInFront';

interface Props {
  link: string;
  title: string;
  /** It begins with a tap, not by itself. */
  waits?: boolean;
  onState?: (state: string) => void;
}

/** Plays a video as soon as it shows, for as long as nothing lies over its page. */
export function VideoPlayer({ link, title, waits, onState }: Props) {
  const isInFront = useInFront(true);
  const uri = `${config.VIDEO_PLAYER}${encodeURIComponent(extractVideoId(link))}${waits ? '' : '?autoplay=1'}`;
  if (!config.VIDEO_PLAYER) return null;
  return (
    <View style={styles.player}>
      {isInFront && (
        <Arriving small>{(onEnd) => <WebPage uri={uri} title={title} onEnd={onEnd} onMessage={onState} />}</Arriving>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ player: { height: size(230), backgroundColor: tone.off } });
