import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, Dimensions, Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { type DropDownItem, dropDownEntries, type Entry } from '@/shared/fieldDefinition';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { Over } from '../Over';
import { listbox, usePicker } from '../onePicker';
import { useMakeRoom } from '../PageScroll';
import { TapArea } from '../TapArea';
import { Colors, moderateScale, shadow, size, tone } from '../theme';
import { useSlide } from '../useSlide';
import { type Bound, Lock, RoundPick, shownError } from './RoundField';

interface Props extends Bound<Entry> {
  /** What the field is about; it stands in the empty field unless `placeholder` says otherwise. */
  label: string;
  placeholder?: string;
  dropDownData?: readonly DropDownItem[];
  editable?: boolean;
  disabled?: boolean;
  /** Shows its value and never opens. */
  constant?: boolean;
  noEdit?: boolean;
  loader?: boolean;
  retry?: () => void;
  /** Called with the chosen entry before the form has it. */
  callback?: (entry: Entry) => void;
  style?: ViewStyle;
  ref?: Ref<{ focus: () => void; blur: () => void }>;
}

/** The open list is as high as this many fields, with the field itself on top. */
const fieldsHigh = 4;

/** A drop-down of the long forms: its list grows out of the field. */
export function DropDownInput(props: Props) {
  const {
    input = {},
    meta,
    label,
    placeholder,
    dropDownData,
    constant,
    noEdit,
    loader,
    retry,
    callback,
    style,
    ref,
  } = props;
  const t = useText();
  const field = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>({ left: 0, top: 0, width: 0, height: 0 });
  const { isOpen, open, close } = usePicker(input.onBlur);
  const makeRoom = useMakeRoom();
  const off = props.disabled || props.editable === false;
  const isFixed = off || constant || noEdit || loader;

  const entries = useMemo(() => dropDownEntries(dropDownData), [dropDownData]);
  const { value } = input;
  const chosen = value && entries.find(({ code }) => code === value.code);
  const face = { label, placeholder, text: chosen?.value, units: 18 };

  const show = () => {
    if (isFixed) return;
    if (retry) return retry();
    field.current?.measureInWindow((left, top, width, height) => {
      // A list that would pass the lower edge takes its field up with it.
      const lowest = Dimensions.get('window').height - fieldsHigh * height - moderateScale(20);
      setPlace({ left, top: Math.min(top, lowest), width, height });
      if (!open()) return;
      if (top > lowest) makeRoom(top - lowest);
      input.onFocus?.();
    });
  };
  useImperativeHandle(ref, () => ({ focus: show, blur: close }));

  return (
    <>
      <RoundPick
        {...face}
        ref={field}
        icon={
          noEdit ? (
            <Lock />
          ) : (
            !constant && (
              <Icon name={retry ? 'refresh' : 'down'} size={size(24)} color={off ? Colors.blue03 : tone.blue} />
            )
          )
        }
        error={retry ? t(fieldTexts.notLoaded) : shownError(meta)}
        busy={loader}
        disabled={off}
        isOpen={isOpen}
        onPress={isFixed ? undefined : show}
        style={style}
      />
      {isOpen && (
        <Over label={label} onClose={close}>
          <Pressable style={StyleSheet.absoluteFill} onPress={close} tabIndex={-1} aria-hidden />
          <OpenList {...place}>
            <RoundPick
              {...face}
              icon={<Icon name="up" size={size(24)} color={tone.blue} />}
              isOpen
              flat
              onPress={close}
              style={{ width: place.width }}
            />
            <Entries
              label={label}
              entries={entries}
              chosen={chosen}
              onChoose={(entry) => {
                callback?.(entry);
                input.onChange?.(entry);
                close();
              }}
            />
          </OpenList>
        </Over>
      )}
    </>
  );
}

interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

function OpenList({ height, children, ...place }: Place & { children: ReactNode }) {
  const [open, setOpen] = useState(false);
  const maxHeight = useSlide(open ? height * fieldsHigh : height);
  return (
    <Animated.View onLayout={() => setOpen(true)} style={[styles.list, place, { maxHeight }]}>
      {children}
    </Animated.View>
  );
}

interface EntriesProps {
  label: string;
  entries: readonly Entry[];
  chosen?: Entry;
  onChoose: (entry: Entry) => void;
}

function Entries({ label, entries, chosen, onChoose }: EntriesProps) {
  // What shows first is drawn at once, the rest of a long list a moment later.
  const atOnce = (chosen ? entries.indexOf(chosen) : 0) + 6;
  const drawn = useDeferredValue(entries, entries.slice(0, atOnce));
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      ref={scroll}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.entries}
    >
      <View {...listbox} aria-label={label}>
        {drawn.map((entry) => (
          <TapArea
            key={entry.code ?? entry.value}
            role="option"
            aria-selected={entry === chosen}
            onLayout={
              entry === chosen
                ? ({ nativeEvent }) => scroll.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
                : undefined
            }
            onPress={() => onChoose(entry)}
            style={(pressed) => [styles.entry, pressed && styles.pressed]}
          >
            <AppText type="t16" style={entry === chosen && { color: Colors.red03 }}>
              {entry.value}
            </AppText>
          </TapArea>
        ))}
      </View>
    </ScrollView>
  );
}

const ground = '#E5F1F5';

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: moderateScale(28),
    backgroundColor: ground,
    ...shadow.over,
  },
  entries: { paddingTop: moderateScale(7), paddingBottom: moderateScale(10) },
  entry: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(5) },
  pressed: { backgroundColor: tone.sky },
});
