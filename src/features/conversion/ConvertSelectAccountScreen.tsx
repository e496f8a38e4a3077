import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, recordTap, tapEvent } from '@/services/activity';
import { contactsOf, conversionRoute, type EarlierAccount } from '@/services/conversion/conversion';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel } from '@/store/selectors';
import { receiveFernlinkUserDetails } from '@/store/slices/fernlink';
import { finishOnboarding } from '@/store/slices/onboarding';
import { setConvertedCustomer } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { wordsOf } from '@/ui/account/accountWords';
import { EarlierCard } from '@/ui/account/EarlierCard';
import { BluePage } from '@/ui/BluePage';
import { Checkbox } from '@/ui/Checkbox';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Select your convert account', 'เลือกบัญชีที่ท่านต้องการใช้งาน'],
  forLevel: [
    'Choose the accounts you\nwant to apply new risk\nacceptance level',
    'เลือกบัญชีที่ท่านทำแบบประเมินความเสี่ยงที่ยอมรับได้',
  ],
  hint: ['Please select an account', 'กรุณาเลือกบัญชี'],
  all: ['Select all accounts', 'เลือกบัญชีทั้งหมด'],
  ok: ['Ok', 'ตกลง'],
});

const inConversion = { section: 'pvd convert flow', screen: 'convert select unitholder' };
const elsewhere = { section: 'soft onboarding flow', screen: 'select unitholder' };

/** The first account always comes along, whatever else is chosen. Whoever goes on after a new sign-in has chosen all. */
const flagged = (accounts: readonly EarlierAccount[], isForLevel: boolean) =>
  accounts.map((account, id) => ({
    ...account,
    id,
    checked: account.checked ?? (isForLevel || id === 0),
    applied_risk_lvl: account.applied_risk_lvl ?? id === 0,
  }));

/** Each change builds on the newest list: answers about its accounts may arrive meanwhile. */
function change(isForLevel: boolean, update: (account: ReturnType<typeof flagged>[number]) => Partial<EarlierAccount>) {
  const record = store.getState().fernlinkReducer.userDetails_Fernlink;
  const unitHolderAll = flagged(record?.unitHolderAll ?? [], isForLevel).map((account) => ({
    ...account,
    ...update(account),
  }));
  store.dispatch(receiveFernlinkUserDetails({ ...record, unitHolderAll }));
}

/** Which accounts of the earlier systems come along; later, for which of them a new risk level counts. */
export default function ConvertSelectAccountScreen({ route: { params } }: PageProps<{ data_params: string }>) {
  const isForLevel = params?.data_params === 'new_risk_cc';
  const t = useText();
  const dispatch = useAppDispatch();
  const { convertedCustomer, customerType } = useAppSelector(({ auth }) => auth);
  const { unitHolderAll = [], inquiry } = useAppSelector((state) => state.fernlinkReducer.userDetails_Fernlink) ?? {};
  const busy = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [takesAll, setTakesAll] = useState(false);
  const place = convertedCustomer ? inConversion : elsewhere;
  useEffect(() => recordScreen(place.section, place.screen), [place]);

  const flag = isForLevel ? 'applied_risk_lvl' : 'checked';
  const accounts = flagged(unitHolderAll, isForLevel);

  const submit = () => {
    const contacts = contactsOf(inquiry);
    const level = getRiskLevel(store.getState());
    change(isForLevel, (account) => {
      const isChosen = (!isForLevel || account.checked) && (takesAll || account[flag]);
      return { [flag]: isChosen, newRiskLevel: isForLevel && isChosen ? level : undefined };
    });
    if (isForLevel) dispatch(finishOnboarding());
    else {
      dispatch(setConvertedCustomer(true));
      const { flow, page } = conversionRoute(customerType, contacts);
      storage.write('CONVERT_CUSTOMER_FLOW', flow).catch(() => {});
      go(page[0], page[1]);
    }
    tapEvent('tap_button', { ...inConversion, element: 'next' });
    activityLog(`${inConversion.screen} : next`, '');
    if (!contacts.email && !contacts.mobile) storage.write('SaveStatus', 'no email and no mobile').catch(() => {});
  };
  const leave = () => {
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') recordTap({ ...place, element: 'icon chevron left', type: 'icon' });
    back();
  };
  return (
    <BluePage
      isForm
      isLarge
      title={t(isForLevel ? texts.forLevel : texts.title)}
      leave={{ onPress: leave }}
      footer={<Actions onBlue action={{ content: t(texts.ok), busy: isForLevel && busy, onPress: submit }} />}
    >
      <AppText type="t16" style={styles.hint}>
        {t(texts.hint)}
      </AppText>
      {accounts.length > 1 && (
        <View style={styles.all}>
          <Checkbox type="t16" onBlue checked={takesAll} onChange={setTakesAll}>
            {t(texts.all)}
          </Checkbox>
        </View>
      )}
      <View style={styles.cards}>
        {accounts
          .filter(({ checked }) => !isForLevel || checked)
          .map((account) => {
            const isSettled = takesAll || account.id === 0;
            const toggle = () =>
              change(isForLevel, ({ id, [flag]: before }) => (id === account.id ? { [flag]: !before } : {}));
            return (
              <EarlierCard
                key={account.id}
                {...wordsOf(account, t)}
                isOn={isSettled || account.checked}
                sign={isSettled ? 'tick' : 'box'}
                isTicked={isSettled || account[flag]}
                onPress={isSettled ? undefined : toggle}
              />
            );
          })}
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  all: { marginBottom: size(16) },
  cards: { gap: size(8), marginBottom: size(24) },
});
