/*
 * Shows the buttons, most of them once per state: idle, pressed, disabled and busy. A table of
 * states holds the props for each one; States walks through it and calls its child function with
 * each set, and the child spreads the set into the button it draws. The same loop therefore serves
 * every kind of button, whatever its text. No sample gets an onPress from here, so the sheet
 * itself reacts to no press. Kinds meant for a dark ground come last, inside the blue strip.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { CheckButton } from '@/ui/CheckButton';
import { BackArrowHeader, BackButton, CloseButton, CloseButtonWioutSpace, CloseButtonWithCart } from '@/ui/LeaveButton';
import { NextButton } from '@/ui/NextButton';
import { BackTextButton, Button } from '@/ui/Pill';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { OnBlue, Part } from '../Part';

/**
 * The first four keys repeat the keys of states, because States finds each caption with
 * texts[name]. The rest are words on the buttons.
 */
const texts = textTable({
  idle: ['Idle', 'ปกติ'],
  pressed: ['Pressed', 'ขณะกด'],
  disabled: ['Disabled', 'กดไม่ได้'],
  busy: ['Busy', 'กำลังทำงาน'],
  confirm: ['Confirm', 'ยืนยันรายการ'],
  cancel: ['Cancel', 'ยกเลิก'],
  remove: ['Delete', 'ลบ'],
  edit: ['Edit', 'แก้ไข'],
  again: ['Try again', 'ลองอีกครั้ง'],
  more: ['Learn more', 'เรียนรู้เพิ่มเติม'],
  missing: ['Please choose an answer first', 'กรุณาเลือกคำตอบก่อน'],
  decline: ['Decline', 'ไม่ยินยอม'],
});

/**
 * These names are spread as props into PrimaryButton and WordsButton, so renaming one here breaks
 * the match with those components. A flag left out leaves the button to its own default.
 */
interface State {
  /**
   * Asks for the pressed look without a touch, so that it can stand still beside the others.
   */
  testOnly_pressed?: boolean;
  disabled?: boolean;
  busy?: boolean;
}
/**
 * Checked against State with satisfies, which still keeps the four exact keys; a plain State
 * record annotation would widen them to string, and texts[name] would no longer type-check. A
 * fifth state needs a text under the same key.
 */
const states = {
  idle: {},
  pressed: { testOnly_pressed: true },
  disabled: { disabled: true },
  busy: { busy: true },
} satisfies Record<string, State>;
/**
 * Object.keys gives plain strings, so the cast brings the key type back. The order is the one
 * written above, which puts idle first and busy last in each row.
 */
const names = Object.keys(states) as (keyof typeof states)[];

/** What leads out of a page, each with the room that it keeps around itself. */
const leaving = {
  BackButton: <BackButton />,
  BackArrowHeader: <BackArrowHeader />,
  CloseButton: <CloseButton color={tone.white} />,
  CloseButtonWioutSpace: <CloseButtonWioutSpace color={tone.white} />,
  CloseButtonWithCart: <CloseButtonWithCart color={tone.white} />,
};

interface Props {
  /** Says above each one which state it is in. */
  named?: boolean;
  /** All four side by side, for what is narrow. */
  narrow?: boolean;
  /**
   * Touches only the captions, so it has no effect unless named is set too. The look of the button
   * itself comes from the props that the child gives it.
   */
  onBlue?: boolean;
  /**
   * Called once per state, with that state's props; the result stands under the caption, if there
   * is one.
   */
  children: (state: State) => ReactNode;
}

/** A button in its four states. */
function States({ named, narrow, onBlue, children }: Props) {
  const t = useText();
  return (
    <View style={[styles.states, narrow && styles.close]}>
      {names.map((name) => (
        <View key={name} style={narrow ? styles.quarter : styles.half}>
          {named && (
            <AppText type="t12" style={[styles.name, onBlue && { color: tone.white }]}>
              {t(texts[name])}
            </AppText>
          )}
          {children(states[name])}
        </View>
      ))}
    </View>
  );
}

export default function Buttons() {
  const t = useText();
  // CheckButton has other names for two of the props, so the state is mapped by hand instead of
  // spread: disabled goes to isCheckDisabled and busy to loading. It takes two calls: round(true)
  // fixes the white look and returns the function that States then calls four times.
  const round = (whiteButton: boolean) => (state: State) => (
    <CheckButton
      whiteButton={whiteButton}
      isCheckDisabled={state.disabled}
      loading={state.busy}
      testOnly_pressed={state.testOnly_pressed}
    />
  );
  return (
    <>
      <Part name="PrimaryButton">
        <States named>{(state) => <PrimaryButton content={t(texts.confirm)} {...state} />}</States>
      </Part>
      <Part name="PrimaryButton" note="outline">
        <States>{(state) => <PrimaryButton kind="outline" content={t(texts.cancel)} {...state} />}</States>
      </Part>
      <Part name="PrimaryButton" note="undo">
        <States>{(state) => <PrimaryButton kind="undo" content={t(texts.remove)} {...state} />}</States>
      </Part>
      <Part name="PrimaryButton" note="smallOutline, small">
        <States>
          {(state) => (
            <View style={styles.pair}>
              <PrimaryButton kind="smallOutline" content={t(texts.remove)} style={styles.grow} {...state} />
              <PrimaryButton kind="small" content={t(texts.edit)} style={styles.grow} {...state} />
            </View>
          )}
        </States>
      </Part>
      <Part name="AwaitingButton">
        <View style={styles.states}>
          <AwaitingButton content={t(texts.confirm)} missing={{ words: t(texts.missing) }} style={styles.half} />
          <AwaitingButton content={t(texts.confirm)} style={styles.half} />
        </View>
      </Part>
      <Part name="WordsButton">
        <States narrow>{(state) => <WordsButton content={t(texts.again)} {...state} />}</States>
      </Part>
      <Part name="CheckButton">
        <States narrow named>
          {round(false)}
        </States>
      </Part>
      <Part name="NextButton">
        <NextButton />
      </Part>
      <Part name="Button" note="outline">
        <View style={styles.states}>
          <Button title={t(texts.confirm)} />
          <Button title={t(texts.confirm)} testOnly_pressed />
          <Button title={t(texts.cancel)} outline />
          <Button title={t(texts.cancel)} outline disabled />
        </View>
      </Part>
      <Part name="BackTextButton">
        <View style={styles.states}>
          <BackTextButton title={t(texts.decline)} />
          <BackTextButton title={t(texts.decline)} disabled />
        </View>
      </Part>
      <OnBlue>
        <Part name="PrimaryButton" note="white" onBlue>
          <States named onBlue>
            {(state) => <PrimaryButton kind="white" content={t(texts.confirm)} {...state} />}
          </States>
        </Part>
        <Part name="PrimaryButton" note="clear" onBlue>
          <States>{(state) => <PrimaryButton kind="clear" content={t(texts.more)} {...state} />}</States>
        </Part>
        <Part name="CheckButton" note="whiteButton" onBlue>
          <States narrow>{round(true)}</States>
        </Part>
        <View>
          {Object.entries(leaving).map(([name, button]) => (
            <View key={name} style={styles.leaving}>
              <View style={styles.way}>{button}</View>
              <AppText type="b14" style={{ color: tone.white }}>
                {name}
              </AppText>
            </View>
          ))}
        </View>
      </OnBlue>
    </>
  );
}

/**
 * half makes two columns: two bases of 40% fit in a row and grow to fill it, while a third would
 * need 120% and wraps. quarter has no such base, so the four cells share one row evenly, with the
 * tighter gap of close. grow divides a cell once more, for the two small buttons that stand there
 * as a pair.
 */
const styles = StyleSheet.create({
  states: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16) },
  close: { gap: size(8) },
  half: { flexGrow: 1, flexBasis: '40%', gap: size(4) },
  quarter: { flex: 1, gap: size(8) },
  name: { textAlign: 'center', color: tone.grey },
  pair: { flexDirection: 'row', gap: size(8) },
  grow: { flex: 1, paddingHorizontal: size(8) },
  leaving: { flexDirection: 'row', alignItems: 'center', minHeight: size(48) },
  way: { width: size(56) },
});
