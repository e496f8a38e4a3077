import { useEffect } from 'react';
import success from '@/assets/pictures/notice-success';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import { routeAfterSignIn } from '@/services/session/destination';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { getProfileData } from '@/store/slices/profile';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Congratulations!\nYou have successfully\nverified your identity', 'ยินดีด้วย!\nท่านได้ยืนยันตัวตน\nสำเร็จแล้ว'],
  ok: ['Ok', 'ตกลง'],
});

/** The way by which the customer has come tells the reports how to name the page. */
async function record() {
  if (config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  const status = await storage.read('convertStauts');
  const [section, screen] = status ? ['pvd convert flow', status] : ['convert flow', 'convert success'];
  recordTap({ section, screen, element: 'next' });
  recordScreen(section, screen);
  if (status) await storage.write('convertStauts', '');
  analytics.event('completed_pvdconvert');
  analytics.attribution('af_completed_pvdconvert', {});
}

/** The customer has come along from the earlier systems. */
export default function ConvertSuccessScreen() {
  const t = useText();
  const dispatch = useAppDispatch();
  useEffect(() => {
    storage.remove('isConvertCustomerFlow').catch(() => {});
    dispatch(getProfileData());
  }, [dispatch]);
  const leave = async () => {
    record().catch(() => {});
    const isMember = (await storage.read('pvdconvertsuccess')) === 'true';
    await routeAfterSignIn(isMember ? 'Portfolio' : undefined);
  };
  return <NoticePage picture={success} title={t(texts.title)} action={{ content: t(texts.ok), onPress: leave }} />;
}
