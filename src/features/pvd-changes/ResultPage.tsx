import { useRoute } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import success from '@/assets/pictures/notice-success';
import { go, push } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { dayInDigits } from '@/shared/dates';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { NoticePage } from '@/ui/NoticePage';
import { useReceiptSeen } from '@/ui/order/useReceiptSeen';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { size, tone } from '@/ui/theme';
import { blocked } from './blocked';
import { type Given, type Result, results } from './results';

/** How a change of a membership has ended. The name of the page tells which. */
export default function ResultPage({ route: { params } }: { route: { params?: Given } }): ReactNode {
  const t = useText();
  const { name } = useRoute();
  const { picture, title, says, from, button, onOk }: Result = results[name as keyof typeof results];
  const given = params ?? {};
  const { fromPage = '', dataToContinue = {}, effectiveDate } = given;
  const onward = name.endsWith('Cancel_Success') ? blocked[fromPage] : undefined;
  const goOn = useFundWork(
    async () => onward?.next?.(dataToContinue),
    undefined,
    // The pages of the cancellation close: the way back is that of the wizard.
    (page, more) => {
      if (onward) go(onward.met);
      push(page, more);
    },
  );
  const press = () => (onward?.next ? goOn.start() : onward ? go(onward.met) : onOk(given));
  useWayBack(picture === success ? undefined : press);
  const [first, ...others] = says(given);
  const day = from && (
    <View style={styles.day}>
      <AppText type="t14" style={styles.white}>
        {t(from)}
      </AppText>
      <AppText type="b16" style={styles.white}>
        {dayInDigits(effectiveDate)}
      </AppText>
    </View>
  );
  return (
    <>
      <NoticePage
        picture={picture}
        title={t(title)}
        text={first && t(first)}
        action={{ content: t(button), busy: goOn.runs, onPress: press }}
      >
        {day}
        {others.map((statement) => (
          <Fragment key={statement.english}>
            <AppText type="t16" style={styles.statement}>
              {evenLines(t(statement))}
            </AppText>
            {day}
          </Fragment>
        ))}
        {from && <Receipt />}
      </NoticePage>
      {goOn.notice}
    </>
  );
}

/** Once it was seen, the same can be ordered again. */
function Receipt() {
  useReceiptSeen();
  return null;
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  day: { flexDirection: 'row', alignItems: 'baseline', gap: size(8), marginTop: size(16) },
  statement: { marginTop: size(24), textAlign: 'center', color: tone.white },
});
