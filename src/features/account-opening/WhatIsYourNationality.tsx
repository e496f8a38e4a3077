/*
 * Asks whether the customer is Thai or foreign and sends each on to a different way of proving who
 * they are. A press goes through start, which runs the choice only if mayStillSend agrees and the
 * customer is still on this page. The choice notes the nationality, reports the tap and opens the
 * next page. Which page that is depends on the route's conversion mark and on the customer type in
 * the store.
 */
import { useEffect } from 'react';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { noteNationality } from '@/services/account-opening/accountOpening';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { store } from '@/store';
import { useAppDispatch } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { resetForm } from '@/store/slices/form';
import { NationalityPage } from '@/ui/account/NationalityPage';
import { useWork } from '@/ui/useWork';

interface Params {
  /** "true" for a customer of the earlier systems who proves who they are. */
  isConvertCustomerFlow: string;
}

const detailsForm = 'Personal Details';

/** A Thai customer has a card that can be checked; a foreigner comes in person. */
export default function WhatIsYourNationality({ route: { params } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  const converts = params?.isConvertCustomerFlow === 'true';
  const { customerType, fromFernlink } = store.getState().auth;
  // Both must hold: a converting customer of another type keeps the 'kyc flow' names and the
  // ordinary pages.
  const inFund = converts && customerType === 'PVD';
  const flow = inFund ? 'pvd convert flow' : 'kyc flow';
  const page = inFund ? 'convert nationality' : 'nationality';
  useEffect(() => recordScreen(flow, page), [flow, page]);

  const choose = (nationality: 'THAI' | 'Other') => {
    noteNationality(nationality);
    if (store.getState().form[detailsForm]) dispatch(resetForm(detailsForm));
  };
  const chooseThai = () => {
    // Read before choose changes the store, so what is stored and logged is the name as it stood
    // at the press.
    const name = getName(store.getState()) ?? '';
    choose('THAI');
    storage.write('inputNameLogin', name).catch(() => {});
    tapEvent('tap_button', { section: flow, screen: page, element: 'thai' });
    activityLog(`${page} : thai`, JSON.stringify({ name, nationality: 'THAI' }));
    // fromFernlink wins over inFund: a converting 'PVD' customer who has both goes to
    // ScanOrUpload, not to Dopa_PVD_Convert.
    if (fromFernlink) go('ScanOrUpload');
    else if (inFund) go('Dopa_PVD_Convert');
    else go('VerifyMethod', { message: '' });
  };
  const chooseForeigner = () => {
    choose('Other');
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') {
      tapEvent('tap_button', { section: flow, screen: page, element: 'foreigner' });
      activityLog(`${page} : foreigner`, '');
      recordScreen(flow, page);
    }
    if (converts) storage.write('isConvertCustomerFlow', 'true').catch(() => {});
    if (inFund) go('PVDConvertPassportInfo');
    else go('FaceToFaceVerification');
  };
  const leave = () => {
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') {
      const [section, screen] = converts
        ? ['pvd convert flow', 'convert nationality']
        : ['kyc flow', 'step to open account'];
      tapEvent('tap_button', { section, screen, element: 'icon chevron left', type: 'icon' });
      activityLog(`${screen} : icon chevron left`, '');
      recordScreen(section, screen);
    }
    if (converts) go('Select_acc', { data_params: '' });
    else back();
  };
  // The place is noted before the wait. Noted after it, isHere would compare the page with itself,
  // and a customer who has left would be pulled on.
  const { start } = useWork(async (next: () => void) => {
    const isHere = noteHere();
    if ((await mayStillSend()) && isHere()) next();
  });
  return (
    <NationalityPage onThai={() => start(chooseThai)} onForeigner={() => start(chooseForeigner)} onLeave={leave} />
  );
}
