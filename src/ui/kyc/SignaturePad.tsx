import { type ComponentRef, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { pictureOf } from '@/platform/savePicture';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { PrimaryButton } from '../PrimaryButton';
import { Sheet } from '../Sheet';
import { TapArea } from '../TapArea';
import { heightPercentageToDP, radius, size, tone } from '../theme';

const texts = textTable({ close: ['Close', 'ปิด'] });

interface Props {
  visible: boolean;
  /** Gets the signature: a PNG as text, and where it lies. */
  onSaveEvent: (signature: { encoded: string; pathName: string }) => void;
  closeModal: () => void;
}

/** Takes a signature by finger. Closed and opened again, it still has what was drawn. */
export function SignaturePad({ visible, onSaveEvent, closeModal }: Props) {
  const t = useText();
  const [strokes, setStrokes] = useState<readonly string[]>([]);
  /** There is something new since the last reset or save. */
  const [wasDrag, setWasDrag] = useState(false);
  const paper = useRef<ComponentRef<typeof View>>(null);

  const at = ({ nativeEvent }: GestureResponderEvent) =>
    `${nativeEvent.locationX.toFixed(1)} ${nativeEvent.locationY.toFixed(1)}`;
  const begin = (event: GestureResponderEvent) => {
    setWasDrag(true);
    // A tap leaves a dot.
    setStrokes((before) => [...before, `M${at(event)}h.1`]);
  };
  const draw = (event: GestureResponderEvent) =>
    setStrokes((before) => [...before.slice(0, -1), `${before.at(-1)}L${at(event)}`]);
  const reset = () => {
    setStrokes([]);
    setWasDrag(false);
  };
  const save = async () => {
    if (!wasDrag) return;
    setWasDrag(false);
    try {
      onSaveEvent(await pictureOf(paper));
    } catch (error) {
      console.warn('The signature could not be kept.', error);
      setWasDrag(true);
    }
  };
  return (
    <Sheet visible={visible} onClose={closeModal} label={t(mapOnboarding.tapHere)}>
      <View style={styles.head}>
        <AppText type="b18" role="heading">
          {t(mapOnboarding.tapHere)}
        </AppText>
        <TapArea label={t(texts.close)} hitSlop={size(12)} onPress={closeModal}>
          <Icon name="x" size={size(24)} color={tone.blue} />
        </TapArea>
      </View>
      <View style={styles.frame}>
        <View
          ref={paper}
          collapsable={false}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={begin}
          onResponderMove={draw}
          style={styles.paper}
        >
          <Svg width="100%" height="100%" style={styles.ink}>
            <Path
              d={strokes.join('')}
              fill="none"
              stroke={tone.ink}
              strokeWidth={size(3)}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        </View>
      </View>
      <View style={styles.buttons}>
        <PrimaryButton kind="outline" content={t(mapOnboarding.resetButton)} onPress={reset} style={styles.button} />
        <PrimaryButton
          content={t(mapOnboarding.submitButton)}
          disabled={!wasDrag}
          onPress={save}
          style={styles.button}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: size(16) },
  /** The sheet takes about 70 % of the height. */
  frame: {
    height: heightPercentageToDP(70) - size(216),
    padding: 1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: tone.deep,
    borderRadius: radius.card,
  },
  paper: { flex: 1, borderRadius: radius.card, backgroundColor: tone.white, cursor: 'pointer' },
  ink: { pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: size(16), marginTop: size(24) },
  button: { flex: 1 },
});
