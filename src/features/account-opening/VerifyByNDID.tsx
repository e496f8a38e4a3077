/*
 * Takes the details of an ID card, has them checked and, if they pass, opens a verification
 * request. The form starts with what knownCard finds: the service's data, the card stored at an
 * earlier try, or what was told at sign-up. On Next, verify stores the card before it is checked,
 * so that a failed try can be filled in again, and the result picks the next page.
 */
import { useEffect, useState } from 'react';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { checkCard, type IdentityDetail, identityDetailKey, openRequest } from '@/services/account-opening/ndid';
import { storedRecord, toldBirthday, write } from '@/services/account-opening/onboardingStorage';
import { activityLog, recordScreen, type Tap, tapEvent } from '@/services/activity';
import { get } from '@/services/http';
import { profilePaths } from '@/services/paths/profilePaths';
import type { Answer, PersonalDetails } from '@/services/types';
import { whileConnected } from '@/services/whileConnected';
import { cardChecks } from '@/shared/cardChecks';
import { formatFromIso, formatToIso } from '@/shared/dates';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { type Card, DopaCardForm } from '@/ui/account/DopaCardForm';
import { useBusy } from '@/ui/useBusy';

/** What a newcomer has told while signing up. A name in Latin letters doesn't stand on the card. */
async function toldAtSignUp(): Promise<Partial<Card>> {
  // The check answers with something truthy for a name that doesn't fit, and the field then starts
  // empty. A missing name counts as an empty one.
  const name = getName(store.getState()) ?? '';
  return { firstNameTh: cardChecks.firstNameTh(name) ? '' : name, birthday: await toldBirthday() };
}

/** What is known of the card: an investor's from the service, an applicant's from the last time that it was filled in. */
async function knownCard(isInvestor: boolean): Promise<Partial<Card>> {
  if (!isInvestor) {
    // verify stores the birthday in display form, under this same key. The form works with ISO
    // dates, so it is turned back here.
    const before = await storedRecord<IdentityDetail>(identityDetailKey());
    return before ? { ...before, birthday: formatToIso(before.birthday) } : toldAtSignUp();
  }
  // An answer without data leaves the fields undefined, and the form then starts with nothing
  // known.
  const { data = {} } = await get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails);
  const { identification, firstNameTh, lastNameTh, lazerCode, birthDate } = data;
  return { numberId: identification?.no, firstNameTh, lastNameTh, lazerCode, birthday: birthDate };
}

/** The ID card of a customer, which the registration office compares with its own records. */
export default function VerifyByNDID({ route: { params } }: PageProps<{ isConvertCustomerFlow: string }>) {
  const t = useText();
  const { convertedCustomer, hasConvertedCustomer = false } = useAppSelector(({ auth }) => auth);
  const [section, screen] = convertedCustomer
    ? ['pvd convert flow', 'convert dopa field']
    : ['kyc flow', 'ndid dopa field'];
  // Undefined until knownCard has answered.
  const [known, setKnown] = useState<Partial<Card>>();
  const [busy, setBusy] = useBusy<true>();

  useEffect(() => recordScreen(section, screen), [section, screen]);
  useEffect(() => void knownCard(hasConvertedCustomer).then(setKnown), [hasConvertedCustomer]);

  const record = (event: string, tap: Omit<Tap, 'section' | 'screen'>) => tapEvent(event, { section, screen, ...tap });
  const verify = async (card: Card) => {
    // Taken before the first await, so that isHere can tell later whether the customer is still on
    // this page.
    const isHere = noteHere();
    const { numberId, birthday } = card;
    // The birthday must be a plain ISO day: '1990-05-04' gives '1990-05-04T00:00:00.000Z'. It is
    // joined as text, so no time zone can move the day.
    const detail = { ...card, birthday: formatFromIso(birthday), birth_date: `${birthday}T00:00:00.000Z` };
    record('tap_button', { element: 'next' });
    // Takes the lazerCode out of what is logged. Of the card number only the last four digits go
    // into the log.
    const { lazerCode: _, ...logged } = detail;
    activityLog(`${screen} : next`, { ...logged, numberId: numberId.slice(-4) });
    setBusy(true);
    // Stops before anything is stored or checked. The customer stays here, so the form has to be
    // freed again.
    if (!(await mayStillSend())) return setBusy(undefined);
    // A phone that keeps nothing can still ask.
    if (params?.isConvertCustomerFlow === 'true') await storage.write('isConvertCustomerFlow', 'true').catch(() => {});
    // The detail is kept as text under the key that knownCard reads. A failed write only costs the
    // prefilled form next time.
    await write.stored_identity_detail(identityDetailKey(), JSON.stringify(detail)).catch(() => {});
    const found = await whileConnected(checkCard(detail));
    // The request is opened only for a card that has passed. If the card passes but the request
    // can't be opened, the last branch below shows the general error.
    const isReady = found === 'passed' && (await openRequest());
    // Whoever left during the wait is not pulled to another page.
    if (!isHere()) return;
    if (isReady) go('IntroNDID');
    else if (found === 'expired') go('comp_mf_account_opening_fail_identity_card_expired_date');
    else if (found === 'differs') go('Modal', { ndidOpenAccountFlow: true });
    else go('Modal', { error: 'DOPA_API_ERROR', ndidOpenAccountFlow: true });
  };
  const leave = () => {
    record('tap_button', { element: 'icon chevron left', type: 'icon' });
    activityLog(`${screen} : icon chevron left`, '');
    back();
  };
  return (
    <DopaCardForm
      title={t(mapOnboarding.completeIdentityCardDetails)}
      known={known}
      fixesNumber={hasConvertedCustomer}
      minimumAge={20}
      busy={busy === true}
      record={record}
      onNext={verify}
      onLeave={leave}
    />
  );
}
