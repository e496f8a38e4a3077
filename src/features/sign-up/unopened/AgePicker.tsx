/*
 * Shows a wheel of ages and writes the chosen one to the sign-up slice of the store as a number.
 * The wheel works with strings, so each value is converted on its way out. The page around it gets
 * nothing back and has to read the age from the store.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { signUpTexts } from '@/shared/texts/signUp';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { receiveAge } from '@/store/slices/softOnboarding';
import { AppText } from '@/ui/AppText';
import { MainFontSize, moderateScale, tone } from '@/ui/theme';
import { WheelPicker } from '@/ui/WheelPicker';

/**
 * Both ends belong to the range, hence the + 1: 20 to 99 gives 80 strings. A range that ends
 * before it starts gives an empty list.
 */
export const generateAgeValues = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

const ages = generateAgeValues(20, 99);
/**
 * The position, not the age: '25' stands at 5 in a list that starts at '20'. The search compares
 * strings, so a number would not be found.
 */
const first = ages.indexOf('25');

/** The newcomer's age on a wheel. What stands there counts, also where nobody turns it. */
export function AgePicker() {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const dispatch = useAppDispatch();
  // Stores 25 when the wheel mounts, since `onValueChange` reports later choices. Mounting again
  // puts 25 over an age chosen earlier.
  useEffect(() => {
    dispatch(receiveAge(Number(ages[first])));
  }, [dispatch]);
  return (
    <View style={styles.row}>
      <WheelPicker
        label={t(signUpTexts[8])}
        dataSource={ages}
        selectedIndex={first}
        onValueChange={(age) => dispatch(receiveAge(Number(age)))}
        itemHeight={moderateScale(isThai ? 110 : 100)}
        wrapperHeight={moderateScale(330)}
        wrapperColor="transparent"
        style={styles.wheel}
        renderItem={(age, _, isSelected) => <AppText style={[styles.age, !isSelected && styles.other]}>{age}</AppText>}
      />
      <AppText type="l24" style={{ color: tone.white }}>
        {t(signUpTexts[14])}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  wheel: { width: moderateScale(160) },
  age: { color: tone.white, fontSize: MainFontSize.font96, lineHeight: moderateScale(110), letterSpacing: -4 },
  other: { fontWeight: '200', opacity: 0.6 },
});
