import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import {
  openingOf,
  type PromptPlace,
  type PromptView,
  pressPrompt,
  pressSecond,
  promptOf,
} from '@/services/account-opening/invitation';
import { allUnitholders } from '@/services/pvd/providentFund';
import { promptTexts as texts } from '@/shared/texts/prompt';
import { useAppSelector, useText } from '@/store/hooks';
import { getProgress, getRiskLevel, getUnitholderPVD, type Known } from '@/store/selectors';
import { AppText } from '../AppText';
import { evenLines } from '../evenLines';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size, tone, widthPercentageToDP } from '../theme';
import { useWork } from '../useWork';
import { useUnknown } from './useUnknown';

const or = { english: 'or', thai: 'หรือ' };

/** What is offered for the provident fund. */
const offers = { register: [15, 16], portfolio: [24, 25] } as const;

/** A member isn't asked to join. While nobody knows who is one, there is no offer. */
export const offerTo = (member: Known<string>) =>
  member === undefined ? undefined : member === null ? 'register' : 'portfolio';

interface BlockProps extends PromptView {
  /** Says what is missing, where the table's own title doesn't. */
  title?: string;
  picture?: string;
  /** A press is leading on. */
  busy?: boolean;
  onPress: () => void;
  secondBusy?: boolean;
  onSecond?: () => void;
}

/** Nothing to show yet: what to do next, and below it the offer for the provident fund. */
export function PromptBlock({
  texts: [heading, text, button],
  title,
  second,
  or: parted,
  picture,
  busy,
  onPress,
  secondBusy,
  onSecond,
}: BlockProps) {
  const t = useText();
  const offer = second && offers[second];
  const words = title ?? (heading !== undefined && t(texts[heading]));
  return (
    <View style={promptStyles.block}>
      {picture && (
        <View style={promptStyles.picture}>
          <Picture of={picture} on="white" width={size(120)} />
        </View>
      )}
      {words && (
        <AppText type="b24" role="heading" style={promptStyles.words}>
          {evenLines(words)}
        </AppText>
      )}
      {text !== undefined && (
        <AppText type="t16" style={promptStyles.text}>
          {evenLines(t(texts[text]))}
        </AppText>
      )}
      {button !== undefined && (
        <PrimaryButton content={t(texts[button])} busy={busy} onPress={onPress} style={promptStyles.button} />
      )}
      {offer && (
        <View style={promptStyles.offer}>
          {parted && (
            <AppText type="t14" style={promptStyles.text}>
              {t(or)}
            </AppText>
          )}
          <AppText type="t16" style={promptStyles.text}>
            {evenLines(t(texts[offer[0]]))}
          </AppText>
          <PrimaryButton
            content={t(texts[offer[1]])}
            busy={secondBusy}
            onPress={onSecond}
            style={promptStyles.button}
          />
        </View>
      )}
    </View>
  );
}

interface Props {
  place: PromptPlace;
  show?: boolean;
  picture?: string;
}

/** Tells who has no account yet where its opening stands, and leads on from there. */
export default function Prompt({ place, show = true, picture }: Props) {
  const opening = useAppSelector(openingOf, shallowEqual);
  const first = useWork(() => pressPrompt(place));
  const second = useWork(() => pressSecond(place));
  const unknown = useUnknown([getProgress, getRiskLevel, getUnitholderPVD]);
  // The cart has another offer for members: one may have joined since the sign-in.
  useEffect(() => {
    if (place === 'cart') allUnitholders();
  }, [place]);
  if (unknown) return unknown;
  if (!show) return null;
  return (
    <PromptBlock
      {...promptOf(place, opening)}
      picture={picture}
      busy={first.waits}
      onPress={first.start}
      secondBusy={second.waits}
      onSecond={second.start}
    />
  );
}

/** No sentence is wider than the button below it. */
const buttonWidth = widthPercentageToDP(87);

export const promptStyles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: '2%', paddingVertical: size(24), backgroundColor: tone.page },
  picture: { marginBottom: size(24) },
  words: { textAlign: 'center' },
  text: { maxWidth: buttonWidth, marginTop: size(8), textAlign: 'center', color: tone.grey },
  button: { width: buttonWidth, marginTop: size(16) },
  offer: { alignItems: 'center', marginTop: size(16) },
});
