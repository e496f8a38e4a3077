/*
 * Draws the round button that takes a picture. It can't be pressed while busy or disabled, but
 * just the busy state shows a ring inside, so waiting looks different from not being ready.
 */
import { StyleSheet } from 'react-native';
import { useText } from '@/store/hooks';
import { Ring } from '@/ui/Ring';
import { TapArea } from '@/ui/TapArea';
import { scale, size, tone } from '@/ui/theme';

const take = { english: 'Take a photo', thai: 'ถ่ายภาพ' };

interface Props {
  onPress: () => void;
  /** The picture is on its way. */
  busy: boolean;
  disabled?: boolean;
}

/** Takes the picture. */
export function ShutterButton({ onPress, busy, disabled }: Props) {
  const t = useText();
  // Busy counts as off too, so a second tap can't start another picture.
  const isOff = disabled || busy;
  return (
    <TapArea
      label={t(take)}
      disabled={isOff}
      aria-busy={busy}
      onPress={onPress}
      style={(pressed) => [styles.shutter, isOff && styles.off, pressed && styles.pressed]}
    >
      {busy && <Ring size={size(32)} color={tone.white} />}
    </TapArea>
  );
}

/**
 * The radius is half of the width and height, 32 of 64, which makes a circle. In the style list
 * off comes after shutter, so its paler colours win.
 */
const styles = StyleSheet.create({
  shutter: {
    width: scale(64),
    height: scale(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(3),
    borderRadius: scale(32),
    borderColor: tone.white,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  off: { borderColor: 'rgba(255,255,255,0.7)', backgroundColor: 'rgba(255,255,255,0.4)' },
  pressed: { transform: [{ scale: 0.98 }] },
});
