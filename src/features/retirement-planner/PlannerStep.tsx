/*
 * Draws a page of number fields, keeps what each holds as text together with an error mark, and
 * hands all the texts on once none is wrong. The page that uses it supplies the fields, their
 * cards and their first values, and gets the result through onNext. A field loses its commas on
 * focus, and leaving it runs commitNumberField, which sets text and error anew. The ref typed
 * names the field with the focus, so that a blur and a tap on "Next" don't both commit it. A
 * dialog explains the field whose info mark was tapped.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import type { Input } from '@/ui/AppTextInput';
import { AwaitingButton, type Missing } from '@/ui/AwaitingButton';
import { Card } from '@/ui/Card';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TapArea } from '@/ui/TapArea';
import { TextField } from '@/ui/TextField';
import { column, screenWidth, size, tone, widthPercentageToDP } from '@/ui/theme';
import { WizardStep } from '@/ui/WizardStep';
import { plannerEvent, recordStep, type Section } from './events';
import {
  addDecimalDigi,
  cleanDecimalInput,
  commitNumberField,
  type NumberRule,
  type RetirementNumberField,
} from './numberFields';

const texts = textTable({
  next: ['Next', 'ถัดไป'],
  ok: ['Ok', 'ตกลง'],
  about: ['What is this?', 'คำอธิบาย'],
});

/**
 * Shared with the pages that use this step, so that amounts and yearly rates read alike on them.
 */
export const units = textTable({
  baht: ['(THB)', '(บาท)'],
  yearly: ['(% a year)', '(% ต่อปี)'],
});

/** As wide as what a dialog says. */
export const bannerWidth = Math.min(screenWidth, column) - 2 * size(48);

export interface PlannerField {
  label: TextEntry;
  unit: TextEntry;
  /**
   * Handed to commitNumberField when the field is left; its message is shown while the field is
   * wrong.
   */
  rule: NumberRule;
  /** What the analytics call it. */
  element: string;
  /** What the info mark tells. */
  about?: TextEntry;
  /**
   * Seen in the dialog alone, which opens from the info mark: without about there is no mark, and
   * the picture stays hidden.
   */
  picture?: ReactNode;
}

interface Props<Name extends string> {
  step: 1 | 2 | 3;
  title: TextEntry;
  section: Section;
  /**
   * The names must stay the same while the page is mounted: held is filled from them once, and
   * held[name] is then read without a check.
   */
  fields: Readonly<Record<Name, PlannerField>>;
  /** Which of them stand on one card. */
  cards: readonly (readonly Name[])[];
  /** What they show first. */
  first: Readonly<Record<Name, string | number>>;
  /** "backToVLScore": the page was opened from the score, and leads back there. */
  message?: string;
  /** Stands above the cards. */
  children?: ReactNode;
  /** What can't stay as it is there. */
  missing?: Missing | false;
  /** Gets what the fields hold, without commas. */
  onNext: (values: Record<Name, string>) => void;
}

/** What a field holds without the commas that it shows. */
const plain = ({ text }: RetirementNumberField) => text.replaceAll(',', '');

/** One of the three pages on which a plan is entered. "Next" looks at every field as if it had just been left. */
export function PlannerStep<Name extends string>(props: Props<Name>) {
  const { step, title, section, fields, cards, first, message, children, missing, onNext } = props;
  const t = useText();
  // Their order in fields decides which of several wrong fields gets the focus.
  const names = Object.keys(fields) as Name[];
  // Filled on the first render alone, so a later change of first doesn't overwrite what was typed.
  // No first value counts as wrong until it has been committed.
  const [held, setHeld] = useState(
    () =>
      Object.fromEntries(
        names.map((name) => [name, { text: addDecimalDigi(String(first[name])), wrong: false }]),
      ) as Record<Name, RetirementNumberField>,
  );
  /** The field that is being typed in. */
  const typed = useRef<Name>(undefined);
  const inputs = useRef<Partial<Record<Name, Input | null>>>({});
  const [explained, explain] = useState<Name>();
  useEffect(() => recordStep(section), [section]);

  // Builds on the state before it and not on held, so that changes made in one go don't undo each
  // other: when goOn focuses a wrong field, the commas are taken from the texts it has just set.
  const change = (name: Name, changed: (field: RetirementNumberField) => RetirementNumberField) =>
    setHeld((before) => ({ ...before, [name]: changed(before[name]) }));
  /** What a field holds as it is left. */
  const leave = (name: Name) => {
    // Cleared at once, so that the blur caused by Keyboard.dismiss in goOn finds no match in
    // onBlur. Otherwise the field would be logged and committed a second time.
    typed.current = undefined;
    plannerEvent(fields[name].element, 'number Input', section, 'tap_input');
    return commitNumberField(fields[name].rule, held[name].text);
  };
  const goOn = () => {
    // Collected in a copy, because held keeps its old values until the next render and the search
    // for a wrong field needs the new ones now.
    const next = { ...held };
    for (const name of names) {
      // The field with the focus is committed even if it was in error, and its event is sent; the
      // others are committed without one.
      if (name === typed.current) next[name] = leave(name);
      // What has shown its error stays in error until somebody has been there again.
      else if (!held[name].wrong) next[name] = commitNumberField(fields[name].rule, plain(held[name]));
    }
    setHeld(next);
    Keyboard.dismiss();
    const wrong = names.find((name) => next[name].wrong);
    // The focus also makes this field the typed one, so the next tap on "Next" commits it again
    // although it is marked wrong.
    if (wrong) inputs.current[wrong]?.focus();
    else onNext(Object.fromEntries(names.map((name) => [name, plain(next[name])])) as Record<Name, string>);
  };
  // A second tap closes the dialog, and so does its onClose through here, each with an event; the
  // "Ok" button clears explained directly and sends none.
  const tapInfo = (name: Name) => {
    plannerEvent(fields[name].element, 'icon', section);
    explain(explained ? undefined : name);
  };

  const about = explained && fields[explained];
  return (
    <>
      <WizardStep
        steps={[step, 3]}
        title={t(title)}
        holds="cards"
        onLeave={() => (message === 'backToVLScore' ? go('VLScore', { message }) : back())}
        foot={
          missing ? (
            <AwaitingButton content={t(texts.next)} missing={missing} style={styles.next} />
          ) : (
            <PrimaryButton
              content={t(texts.next)}
              looksOff={names.some((name) => held[name].wrong)}
              onPress={goOn}
              style={styles.next}
            />
          )
        }
      >
        <View style={styles.cards}>
          {children}
          {cards.map((card) => (
            <Card key={card[0]} style={styles.card}>
              {card.map((name) => {
                // This about is the text of one field; it hides the outer about, which is the
                // whole field being explained.
                const { label, unit, rule, about } = fields[name];
                const { text, wrong } = held[name];
                return (
                  <TextField
                    key={name}
                    ref={(input) => {
                      inputs.current[name] = input;
                    }}
                    label={t(label)}
                    unit={t(unit)}
                    error={wrong ? t(rule.message) : undefined}
                    keyboardType="decimal-pad"
                    selectTextOnFocus
                    value={text}
                    onFocus={() => {
                      typed.current = name;
                      // "1,250.00" becomes "1250.00" for typing. The error mark is kept, so the
                      // message stays in view until the field is left.
                      change(name, (field) => ({ ...field, text: plain(field) }));
                    }}
                    onChangeText={(next) => change(name, (field) => ({ ...field, text: cleanDecimalInput(next) }))}
                    onBlur={() => {
                      if (typed.current !== name) return;
                      const left = leave(name);
                      // Worked out before the state update, because React may run an updater twice
                      // and leave sends an event.
                      change(name, () => left);
                    }}
                    end={
                      about && (
                        <TapArea label={`${t(texts.about)} ${t(label)}`} hitSlop={12} onPress={() => tapInfo(name)}>
                          <Icon name="info" size={size(24)} color={wrong ? tone.loss : tone.faint} />
                        </TapArea>
                      )
                    }
                  />
                );
              })}
            </Card>
          ))}
        </View>
      </WizardStep>
      <Dialog
        visible={explained !== undefined}
        onClose={() => explained && tapInfo(explained)}
        closesBeside
        picture={about?.picture}
        title={about ? t(about.label) : ''}
        text={about?.about && t(about.about)}
        actions={<PrimaryButton content={t(texts.ok)} onPress={() => explain(undefined)} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: size(8) },
  card: { gap: size(16), paddingVertical: size(24) },
  next: { alignSelf: 'center', width: widthPercentageToDP(60) },
});
