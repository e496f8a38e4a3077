/*
 * Shows one error as a dialog whose picture, words, points and buttons come from the `kinds` entry
 * for `kind`. Where that entry has no title or text, the caller's `params` can fill the gap. A tap
 * passes the button's answer to `onPress` and does nothing else: the dialog holds no state and is
 * constantly visible, so the parent has to stop rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size, tone } from '../theme';
import { type Answer, type ErrorKind, type ErrorParams, type Kind, kinds, ofPassport } from './errorKinds';

const otherAccount = { english: 'Back', thai: 'เลือกบัญชีที่ต้องการใช้งานใหม่' };

interface Props {
  kind: ErrorKind;
  params?: Partial<ErrorParams>;
  /** What differs stands in a passport. */
  withPassport?: boolean;
  /** Who doesn't change anything chooses another account. */
  hasOtherAccount?: boolean;
  onPress: (answer: Answer) => void;
}

/** An error on the way to an account, and what can be done about it. */
export function ErrorDialog({ kind, params = {}, withPassport, hasOtherAccount, onPress }: Props) {
  const t = useText();
  const { picture, title, text, points, buttons }: Kind = kinds[kind];
  // `flat` lets one message and a list of messages take the same path: 'a' stays 'a', ['a', 'b']
  // becomes two lines, and a missing message becomes ''.
  const said = [params.errorMessage ?? ''].flat().join('\n');
  // Details such as code 12 with description "Expired" become the line "12 : Expired". Other kinds
  // get an empty list, which joins to ''.
  const reasons = kind === 'list' ? params.errorDetails?.map((each) => `${each.errorCode} : ${each.errorDesc}`) : [];
  const lines = kind === 'mismatch' && withPassport ? ofPassport : points;
  return (
    <Dialog
      visible
      picture={picture && <Picture of={picture} on="white" width={size(120)} />}
      title={title ? t(title) : said}
      text={text ? t(text) : reasons?.join('\n')}
      actions={buttons.map(([words, answer], index) => (
        <PrimaryButton
          key={answer}
          kind={index > 0 ? 'outline' : 'primary'}
          content={t(answer === 'decline' && hasOtherAccount ? otherAccount : words)}
          onPress={() => onPress(answer)}
        />
      ))}
    >
      {lines && (
        <View style={styles.points}>
          {lines.map((line) => (
            <AppText key={line.english} type="t14" style={styles.point}>
              {`• ${t(line)}`}
            </AppText>
          ))}
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  points: { alignSelf: 'stretch', gap: size(4), marginTop: size(16) },
  point: { color: tone.grey },
});
