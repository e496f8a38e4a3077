import { useEffect } from 'react';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen, recordTap } from '@/services/activity';
import { NationalityPage } from '@/ui/account/NationalityPage';
import type { Joining } from './joining';

const page = { section: 'new to pvd flow', screen: 'new to pvd nationality' };
const recordPage = () => recordScreen(page.section, page.screen);

/** Which paper says who a member is. */
export default function PVDOnboardingChooseNationality({ route: { params } }: PageProps<Joining>) {
  useEffect(recordPage, []);
  const chooseThai = () => {
    recordTap({ ...page, element: 'thai' });
    go('PVDOnboardingDOPA', params);
    recordPage();
  };
  const chooseForeigner = () => {
    recordTap({ ...page, element: 'foreigner' });
    go('PVDOnboardingPassport', params);
  };
  const leave = () => {
    recordTap({ ...page, element: 'icon chevron left', type: 'icon' });
    back();
  };
  return <NationalityPage onThai={chooseThai} onForeigner={chooseForeigner} onLeave={leave} />;
}
