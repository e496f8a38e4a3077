import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { recordScreen, tapEvent } from '@/services/activity';
import type { EarlierAccount } from '@/services/conversion/conversion';
import { get } from '@/services/http';
import { customerPaths } from '@/services/paths/customerPaths';
import type { Id } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { receiveFernlinkUserDetails } from '@/store/slices/fernlink';
import { finishOnboarding } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { wordsOf } from '@/ui/account/accountWords';
import { chosenOf } from '@/ui/account/chosenAccounts';
import { EarlierCard } from '@/ui/account/EarlierCard';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Actions } from '@/ui/NoticePage';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Your risk level', 'ระดับความเสี่ยงที่ท่านยอมรับได้'],
  hint: ['Please select the account you want to\nalter risk level', 'กรุณาเลือกบัญชีที่ท่านต้องการแก้ไข\nความเสี่ยง'],
  level: ['Risk level', 'ระดับความเสี่ยง'],
  keep: ['Take curent risk', 'ใช้ความเสี่ยงเดิม'],
});

interface Profile {
  getRiskProfilesResult: { UnitholderId: string; InvestorRisklevel: Id };
}

const allAccounts = () => store.getState().fernlinkReducer.userDetails_Fernlink?.unitHolderAll ?? [];

/** Answers that arrive together each build on the newest list. */
function change(update: (account: EarlierAccount) => Partial<EarlierAccount>) {
  const unitHolderAll = allAccounts().map((account) => ({ ...account, ...update(account) }));
  store.dispatch(
    receiveFernlinkUserDetails({ ...store.getState().fernlinkReducer.userDetails_Fernlink, unitHolderAll }),
  );
}

/** A level that is there stays. */
async function askLevel(id: string) {
  const { getRiskProfilesResult: found } = await get<Profile>(customerPaths.riskProfile + encodeURIComponent(id), {
    url: false,
  });
  if (!found) return;
  change(({ UnitholderId, RiskLevel }) =>
    UnitholderId === found.UnitholderId ? { RiskLevel: RiskLevel ?? found.InvestorRisklevel } : {},
  );
}

/** The risk level of each account that comes along: to keep, or to be assessed anew. */
export default function ConvertRiskLevelScreen() {
  const t = useText();
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(chosenOf);
  const busy = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [isKnown, setKnown] = useState(false);
  useEffect(() => {
    recordScreen('comp_risk_level_your_accept', 'comp_risk_level_your_accept');
    const asked = allAccounts().map(({ UnitholderId }) => askLevel(UnitholderId));
    within(7000, Promise.all(asked)).finally(() => setKnown(true));
  }, []);

  const leave = () => {
    const place = { section: 'soft onboarding flow', screen: 'greeting' };
    tapEvent('tap_button', { ...place, element: 'icon chevron left', type: 'icon' });
    go('Converted_step_7', { message: '' });
  };
  const keep = () => {
    // A new level that was refused before is none.
    change(() => ({ newRiskLevel: undefined }));
    dispatch(finishOnboarding());
  };
  if (!isKnown) return <ProcessingPage />;
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leave }}
      footer={<Actions onBlue action={{ content: t(texts.keep), busy, onPress: keep }} />}
    >
      <AppText type="t16" style={styles.hint}>
        {evenLines(t(texts.hint))}
      </AppText>
      <View style={styles.cards}>
        {accounts.map((account) => {
          const { UnitholderId: uh, RiskLevel } = account;
          const assess = () => go('Risk_Result', { uh, RiskLevel: RiskLevel ?? '' });
          return (
            <EarlierCard
              key={uh}
              {...wordsOf(account, t)}
              more={[t(texts.level), RiskLevel].filter(Boolean).join(' ')}
              onPress={RiskLevel ? assess : undefined}
            />
          );
        })}
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  cards: { gap: size(8), marginBottom: size(24) },
});
