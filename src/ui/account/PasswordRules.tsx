/*
 * Lists the rules for a new password and marks which classes of characters it already contains.
 * `checkPassword` runs on each render, so the marks follow the typing without any state here. The
 * two general rules have fixed words, while those for the classes come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { checkPassword, type PasswordWords } from '@/shared/newPassword';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { size, tone } from '../theme';

/**
 * These two lines are numbered by their order and get no tick, whatever the password holds.
 */
const texts = textTable({
  length: ['Should be at least 8-12 characters long', 'ควรมีความยาวอย่างน้อย 8-12 ตัวอักษร'],
  contains: ['Must contain these characters', 'ประกอบด้วยอักขระดังต่อไปนี้'],
});

/** What a new password needs, on blue. The point before each class of characters becomes a tick once there is one. */
export function PasswordRules({ password, rules }: { password: string } & Required<Pick<PasswordWords, 'rules'>>) {
  const t = useText();
  // Only `upper`, `lower` and `number` are read from the result. For "abc1" the last two show a
  // tick and `upper` keeps its point.
  const keeps = checkPassword(password);
  return (
    <View style={styles.rules}>
      {(['length', 'contains'] as const).map((rule, index) => (
        <View key={rule} style={styles.rule}>
          <AppText type="t14" style={styles.number}>
            {`${index + 1}.`}
          </AppText>
          <AppText type="t14" style={styles.words}>
            {t(texts[rule])}
          </AppText>
        </View>
      ))}
      {(['upper', 'lower', 'number'] as const).map((kind) => (
        <View key={kind} style={[styles.rule, styles.part]}>
          <View style={styles.mark}>
            {keeps[kind] ? <Icon name="tick" size={size(16)} color={tone.white} /> : <View style={styles.point} />}
          </View>
          <AppText type="t14" style={styles.words}>
            {t(rules[kind])}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * `mark` has a fixed size, so the words don't shift when the small point gives way to the larger
 * tick. `part` is indented by the width of `number`, which puts the marks right below the words of
 * the numbered rules.
 */
const styles = StyleSheet.create({
  rules: { paddingTop: size(8) },
  rule: { flexDirection: 'row' },
  part: { marginLeft: size(24) },
  number: { width: size(24), color: tone.white },
  mark: { width: size(16), height: size(24), marginRight: size(8), alignItems: 'center', justifyContent: 'center' },
  point: { width: size(4), height: size(4), borderRadius: size(2), backgroundColor: tone.white },
  words: { flex: 1, color: tone.white },
});
