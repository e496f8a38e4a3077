import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapFernlink as texts } from '@/shared/texts/conversion';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestFernlinkUserDetails, setInitialDetailsFernlink } from '@/store/slices/fernlink';
import { AppText } from '@/ui/AppText';
import type { Input } from '@/ui/AppTextInput';
import { BluePage } from '@/ui/BluePage';
import { CheckButton } from '@/ui/CheckButton';
import { DateField } from '@/ui/DateField';
import { evenLines } from '@/ui/evenLines';
import { useGoBack } from '@/ui/LeaveButton';
import { TextField } from '@/ui/TextField';
import { size, tone } from '@/ui/theme';
import { LanguageSelectionDropdown } from './LanguageSelectionDropdown';

const [shortest, longest] = [5, 13];
const isNumber = (typed: string) => typed.length >= shortest && typed.length <= longest;

/** A customer of the web platform tells who they are, to get an account of the app. */
export default function Fernlink() {
  const t = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack({ pop: true });
  const known = useAppSelector(({ fernlinkReducer }) => fernlinkReducer);
  const busy = known.loading_requestUserDetails;
  const [unitHolderIDValue, setUnitholder] = useState(known.unitHolderID_Fernlink ?? '');
  const [nationalID, setNationalID] = useState(known.nationalID_Fernlink ?? '');
  const [dateOfBirth, setDateOfBirth] = useState(known.dateOfBirth_Fernlink ?? '');
  const [left, setLeft] = useState({ unitholder: false, nationalID: false });
  const second = useRef<Input>(null);
  const today = dayjs();

  const fieldOf = (name: keyof typeof left, value: string, keep: (value: string) => void, others: RegExp) => ({
    onBlue: true,
    disabled: busy,
    value,
    error: left[name] && !isNumber(value) ? t(texts.fernlink_fieldRequired) : undefined,
    onChangeText: (typed: string) => {
      const fitting = typed.toUpperCase().replace(others, '');
      if (fitting.length <= longest) keep(fitting);
    },
    onFocus: () => setLeft((before) => ({ ...before, [name]: false })),
    onBlur: () => setLeft((before) => ({ ...before, [name]: true })),
  });
  const next = () => {
    const told = { unitHolderIDValue, nationalID, dateOfBirth };
    dispatch(setInitialDetailsFernlink(told));
    dispatch(requestFernlinkUserDetails(told));
  };
  const foot = (
    <View style={styles.foot}>
      <LanguageSelectionDropdown />
      <CheckButton
        whiteButton
        loading={busy}
        isCheckDisabled={busy || !isNumber(unitHolderIDValue) || !isNumber(nationalID) || !dateOfBirth}
        onCheckPressed={next}
      />
    </View>
  );
  return (
    <BluePage title={t(texts.OpenExistingCustomer)} isForm leave={{ onPress: goBack }} footer={foot}>
      <AppText type="t16" style={styles.note}>
        {evenLines(t(texts.firstOpenMobileApp))}
      </AppText>
      <View style={styles.fields}>
        <TextField
          {...fieldOf('unitholder', unitHolderIDValue, setUnitholder, /\D/g)}
          label={t(texts.fernlink_UnitHolder)}
          keyboardType="number-pad"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => second.current?.focus()}
        />
        <TextField
          {...fieldOf('nationalID', nationalID, setNationalID, /[^a-z\d]/gi)}
          ref={second}
          label={t(texts.fernlink_NationalID)}
          autoCorrect={false}
        />
        <DateField
          label={t(texts.fernlink_dateOfBirth)}
          onBlue
          disabled={busy}
          value={dateOfBirth}
          minimumDate={today.subtract(99, 'year').toDate()}
          maximumDate={today.toDate()}
          onChange={setDateOfBirth}
        />
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), color: tone.white },
  fields: { gap: size(16), marginTop: size(24) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
