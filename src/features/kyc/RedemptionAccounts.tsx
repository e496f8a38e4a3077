/*
 * Shows the chosen accounts, each with the bank account that redemption money is paid to, and
 * leads on to step 7. Nothing can be edited or saved here. The bank details are read from the
 * profile, and whatever `useUnknown` returns takes the place of the cards unless it is null or
 * undefined. There is one set of bank details, so each card gets the same three lines.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import { mapBankCodeToName } from '@/services/orders/mapBankCodeToName';
import { redemptionBank } from '@/shared/redemptionBanks';
import { textTable } from '@/shared/textTable';
import type { RootState } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getProfileData } from '@/store/selectors';
import { receiveProfileAndWorkplaceData } from '@/store/slices/profile';
import { wordsOf } from '@/ui/account/accountWords';
import { chosenOf } from '@/ui/account/chosenAccounts';
import { EarlierCard } from '@/ui/account/EarlierCard';
import { useUnknown } from '@/ui/account/useUnknown';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { size } from '@/ui/theme';

const texts = textTable({
  title: ['account book', 'สมุดบัญชี'],
  lead: ['Redemption account details', 'รายละเอียดบัญชีรับเงินค่าขายคืน'],
  bank: ['Bank : ', 'ธนาคาร : '],
  name: ['Account name : ', 'ชื่อบัญชี : '],
  number: ['Account number : ', 'เลขที่บัญชี : '],
  ok: ['Ok', 'ตกลง'],
});

/**
 * Defined outside the component, like `request`, so that both stay the same objects from render to
 * render.
 */
const account = ({ profileReducer }: RootState) => profileReducer.bankDetails;
/**
 * `as const` keeps this a fixed pair of action and selector; otherwise it would be typed as an
 * array of either.
 */
const request = [receiveProfileAndWorkplaceData, ({ profileReducer }: RootState) => profileReducer.reloads] as const;

/** Step 6: where the money from sold units of each account goes. */
export default function RedemptionAccounts(_: PageProps<{ message: string }>) {
  const t = useText();
  const accounts = useAppSelector(chosenOf);
  const { bankCode, accountName, accountNo } = useAppSelector(getProfileData('bankDetails'));
  const unknown = useUnknown([account], { request, onBlue: true, small: true });
  // Without a code the lookup gets null. The line below then has three cases: a bank that is found
  // shows its translated name, a code that isn't found goes through `mapBankCodeToName`, and no
  // code at all shows '-'.
  const bank = redemptionBank(bankCode ? { code: bankCode, value: '' } : null)?.name;
  const below = [
    t(texts.bank) + (bank ? t(bank) : bankCode ? mapBankCodeToName(bankCode) : '-'),
    t(texts.name) + (accountName || '-'),
    t(texts.number) + (accountNo || '-'),
  ];
  // The tap is reported by hand, as `KycStep` is given no `records` on this page.
  const leave = () => {
    const place = { section: 'soft onboarding flow', screen: 'greeting' };
    tapEvent('tap_button', { ...place, element: 'icon chevron left', type: 'icon' });
    go('Converted_step_5', { message: '' });
  };
  // The button stands outside the part that `unknown` replaces and has no `missing`, so it is
  // rendered whether or not the cards are.
  return (
    <KycStep step={6} marker={false} title={texts.title} lead={texts.lead} onLeave={leave}>
      {unknown ?? (
        <View style={styles.accounts}>
          {accounts.map((each) => (
            <EarlierCard key={each.UnitholderId} {...wordsOf(each, t)} below={below} />
          ))}
        </View>
      )}
      <NextStep content={texts.ok} onPress={() => go('Converted_step_7', { message: 'id card' })} />
    </KycStep>
  );
}

const styles = StyleSheet.create({ accounts: { gap: size(8), marginBottom: size(24) } });
