import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { activityLog, recordTap, tapEvent } from '@/services/activity';

const newPhone = { section: 'login flow', screen: 'otp register device' };
const counter = { section: 'kyc flow', screen: 'seven eleven verify otp' };
const providentFund = { section: 'new to pvd flow', screen: 'new to pvd confirm otp' };

/** The reports name the page of a code by the way in which the account is being opened. */
const byChannel: Readonly<Record<string, typeof newPhone>> = {
  NDID: { section: 'kyc flow', screen: 'ndid verify otp' },
  '7-11': counter,
  seven: counter,
  counter_service: counter,
  PVD: providentFund,
};
const place = async () => byChannel[(await storage.read('Account_Opening_Channel')) ?? ''];

export async function recordOpening(purpose: string) {
  const here = (await place()) ?? (purpose === 'Feed' ? newPhone : undefined);
  if (!here || config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  analytics.screenView(here.section, here.screen);
  analytics.tagScreenName(here.screen);
  activityLog(here === counter ? 'verify otp' : here.screen, here === providentFund ? here.section : 'kyc flow');
}

export async function recordLeaving() {
  recordTap({ ...((await place()) ?? newPhone), element: 'icon chevron left', type: 'icon' });
}

export async function recordResend() {
  const here = await place();
  if (here) {
    const { section } = here === providentFund ? here : newPhone;
    tapEvent('tap_button', { section, screen: here.screen, element: 'resend', always: true });
  }
  tapEvent('tap_button', { ...newPhone, element: 'resend' });
}

export async function recordCode() {
  const here = (await place()) ?? newPhone;
  const isMember = here === providentFund;
  const more = { element_value: isMember || (await storage.read('ON_PROCESS_OTP')) !== null };
  const section = isMember ? 'kyc flow' : newPhone.section;
  tapEvent('tap_input', { section, screen: here.screen, element: 'otp', type: 'otp', more });
  activityLog(`${here.screen} : ${isMember ? 'otp' : 'submit otp'}`, '');
}
