import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, leave } from '@/navigation/go';
import type { PageProps, RouteName } from '@/navigation/pages';
import { mapAtsSetup as texts } from '@/shared/texts/directDebit';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestATSList } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { size, tone } from '@/ui/theme';
import { DashedButton } from '../DashedButton';
import { CardHeader, StatusCard } from '../StatusCard';

/** The accounts that can be debited, or will be. Whoever has none reads what it is good for. */
export default function SetupATS({ route: { params } }: PageProps<{ popToFund: boolean; backScreen: RouteName }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { atsList: accounts, requestingATSList } = useAppSelector((state) => state.atsReducer);
  const load = useCallback(() => void dispatch(requestATSList(true)), [dispatch]);
  useEffect(load, [load]);
  const hasSome = accounts.length > 0;
  return (
    <>
      <BluePage
        isLarge
        title={t(hasSome ? texts.atsAccount : texts.apply)}
        leave={{ icon: 'x', onPress: () => leave({ backScreen: params?.backScreen, dismiss: true }) }}
      >
        {hasSome ? (
          <View style={styles.list}>
            <CardHeader columns={[undefined, t(texts.bankName), t(texts.status)]} />
            {accounts.map((account, index) => (
              <StatusCard
                key={`${account.BankCode} ${account.BankAccountNo}`}
                title={account.BankShortName}
                status={account.ApproveDesc}
                open={index === 0}
                facts={[
                  [t(texts.fullName), account.BankAccountName],
                  [t(texts.accNumber), account.BankAccountNo],
                  [t(texts.status), account.ApproveDesc],
                ]}
              />
            ))}
          </View>
        ) : (
          <AppText type="t16" style={styles.text}>
            {`${t(texts.description1)}\n\n${t(texts.description2)}`}
          </AppText>
        )}
        <DashedButton
          content={t(hasSome ? texts.addNewAccount : texts.newSetup)}
          onPress={() => go('UploadDocuments', { popToFund: params?.popToFund ?? false })}
        />
      </BluePage>
      <FullScreenLoader isLoading={requestingATSList} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: size(8), marginTop: size(24), marginBottom: size(24) },
  text: { marginTop: size(24), marginBottom: size(32), color: tone.white },
});
