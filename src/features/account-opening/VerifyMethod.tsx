/*
 * Lets the customer choose how to prove who they are: through a provider or at a shop counter. The
 * operator's remote settings decide which of the two cards are shown, and a notice takes their
 * place when both are closed. A choice is recorded before the next page opens. Leaving goes to the
 * Feed tab or one page back, depending on the message that the page was opened with.
 */
import dayjs from 'dayjs';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import counter from '@/assets/pictures/counter';
import digitalId from '@/assets/pictures/digital-id';
import { back, go, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { AppRootContext, type ChannelRecord } from '@/services/remoteConfiguration';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { ChoiceCard } from '@/ui/ChoiceCard';
import { Picture } from '@/ui/pictures/Picture';
import { size, tone } from '@/ui/theme';
import { recordsOf } from './records';

const title = { english: 'Select an Identity \nVerification Method', thai: 'กรุณาเลือกรูปแบบการ\nยืนยันตัวตน' };

const records = recordsOf('kyc method');

/** A way is closed by the operator for good, or between two times of each day. */
function isOpen({ status, maintenanceTimeFrom, maintenanceTimeTo }: ChannelRecord) {
  // An explicit false closes the way whatever the times say. A missing status leaves it open, as
  // the times count only when the status is set.
  if (status === false) return false;
  // Hours and minutes with leading zeros sort as text just as they do as times, so plain
  // comparison works. With a pause from 01:00 to 03:00, 02:15 is closed, while 01:00 and 03:00
  // themselves are open.
  const now = dayjs().format('HH:mm');
  return !(status && maintenanceTimeFrom && maintenanceTimeTo && maintenanceTimeFrom < now && now < maintenanceTimeTo);
}

/** Whoever has tried one way before does not go back into it. */
const afterTry = ['opening_account', 'onboarding_failed', 'ChangeVerifyMethod'];

/** A Thai customer is vouched for by a bank, or at the counter of a shop. */
export default function VerifyMethod({ route: { params } }: PageProps<{ message: string }>) {
  const t = useText();
  const { openAccountNDID, openAccountCounterService } = use(AppRootContext);
  useEffect(records.opened, []);

  // The stored channel is what StartFunding reads for its records. The write isn't awaited, and
  // its failure is ignored, so the customer goes on in either case.
  const chooseProvider = () => {
    records.tapped('ndid', { always: true });
    storage.write('Account_Opening_Channel', 'NDID').catch(() => {});
    go('VerifyByNDID');
  };
  const chooseShop = () => {
    records.tapped('seven eleven');
    go('SevenEleven');
  };
  // Without a message the customer goes one page back, like with any message that isn't in
  // afterTry.
  const leave = () => {
    records.left();
    if (afterTry.includes(params?.message ?? '')) goToTab('Feed');
    else back();
  };
  // Worked out at each render by the phone's clock, each way on its own, so one can be closed
  // while the other stays open.
  const [byProvider, atShop] = [isOpen(openAccountNDID), isOpen(openAccountCounterService)];
  const picture = (of?: string) => <Picture of={of} on="white" width={size(96)} />;
  return (
    <BluePage isForm isLarge title={t(title)} leave={{ onPress: leave }}>
      <View style={styles.cards}>
        {byProvider && (
          <ChoiceCard picture={picture(digitalId[1])} title="National Digital ID (NDID)" onPress={chooseProvider} />
        )}
        {atShop && <ChoiceCard picture={picture(counter[2])} title="7-Eleven" onPress={chooseShop} />}
        {!byProvider && !atShop && (
          <AppText type="t16" style={styles.closed}>
            {t(mapOnboarding.weCannotComplete)}
          </AppText>
        )}
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  cards: { gap: size(8), marginTop: size(24) },
  closed: { color: tone.white },
});
