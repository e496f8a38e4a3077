import { useState } from 'react';
import { go, leave } from '@/navigation/go';
import { foreignerLimit } from '@/services/account-opening/accountOpening';
import { makeKnown } from '@/services/makeKnown';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useText } from '@/store/hooks';
import { isForeigner } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { AmountStep } from '../AmountStep';
import { forFund } from '../forFund';
import { type Draft, nameOf } from './draft';

const buttons = textTable({
  proceed: ['Proceed', 'ยอมรับ'],
  cancel: ['Cancel', 'ปฏิเสธ'],
});

/** The most that can be typed, in baht. */
const limit = 2_000_000;
/** Each instalment below it costs a fee. */
const freeFrom = 5000;

/** The amount that a plan invests each time. */
export default forFund<Draft>(['fund'], function Contribute(draft) {
  const { fund, amount = '0', frequency, day, popToFund = false, backScreen } = draft;
  const t = useText();
  const dispatch = useAppDispatch();
  const denomination = t(texts.thbDenomination);
  const [small, setSmall] = useState<string>();
  const close = () => setSmall(undefined);
  const goOn = (typed: string) => go('SetFrequency', { fund, amount: typed, denomination, frequency, day, popToFund });
  const check = async (typed: string) => {
    if (!(await makeKnown(isForeigner))) return;
    if (isForeigner(store.getState()) && Number(typed) > foreignerLimit) {
      dispatch(showAlert(t(texts.rspMaxAmount)));
    } else if (Number(typed) < freeFrom) setSmall(typed);
    else goOn(typed);
  };
  return (
    <>
      <AmountStep
        steps={[0, 3]}
        title={t(texts.howMuchContribute)}
        name={nameOf(draft)}
        denomination={denomination}
        inputCap={limit}
        initAmount={amount}
        onBack={() => leave({ backScreen })}
        onAmount={check}
      />
      <Dialog
        visible={small !== undefined}
        onClose={close}
        title={t(texts.rspFeeNotiTitle)}
        text={t(texts.rspFeeNotiDesc)}
        actions={
          <>
            <PrimaryButton
              content={t(buttons.proceed)}
              onPress={() => {
                if (small !== undefined) goOn(small);
                close();
              }}
            />
            <PrimaryButton kind="outline" content={t(buttons.cancel)} onPress={close} />
          </>
        }
      />
    </>
  );
});
