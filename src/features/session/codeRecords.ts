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

/** The way by which a customer of the earlier systems proves who they are. */
const proofs: Readonly<Record<string, string>> = {
  VerifyExistUser_cc_mobile_email: 'convert has both info confirm otp',
  VerifyExistUser_cc_mobile: 'convert no email confirm otp',
  VerifyExistUser_cc_email: 'convert no mobile confirm otp',
  VerifyExistUser_cc: 'convert no info confirm otp',
};
const proofOf = (purpose: string) => {
  const screen = proofs[purpose];
  return screen ? { section: 'pvd convert flow', screen } : undefined;
};

export async function recordOpening(purpose: string) {
  const proof = proofOf(purpose);
  const here = (await place()) ?? proof ?? (purpose === 'Feed' ? newPhone : undefined);
  if (!here || config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  analytics.screenView(here.section, here.screen);
  analytics.tagScreenName(here.screen);
  activityLog(
    here === counter ? 'verify otp' : here.screen,
    here === providentFund || here === proof ? here.section : 'kyc flow',
  );
}

export async function recordLeaving(purpose = '') {
  const proof = proofOf(purpose);
  if (proof) {
    tapEvent('tap_button', { ...proof, element: 'icon chevron left', type: 'icon', always: true });
    const isLogged = ['VerifyExistUser_cc_mobile_email', 'VerifyExistUser_cc'].includes(purpose);
    if (isLogged) activityLog(`${proof.screen} : icon chevron left`, '');
  }
  recordTap({ ...((await place()) ?? newPhone), element: 'icon chevron left', type: 'icon' });
}

export async function recordResend(purpose = '') {
  const proof = proofOf(purpose);
  if (proof) tapEvent('tap_button', { ...proof, element: 'resend', always: true });
  const here = await place();
  if (here) {
    const { section } = here === providentFund ? here : newPhone;
    tapEvent('tap_button', { section, screen: here.screen, element: 'resend', always: true });
  }
  if (purpose !== 'VerifyExistUser_cc') tapEvent('tap_button', { ...newPhone, element: 'resend' });
}

/** The codes whose digits the reports want to hear of. */
const counted = ['', 'Feed', 'Change-Password', 'AccountList'];

export async function recordCode(purpose: string) {
  const isForgotten = purpose === 'Forgot-Password';
  if (!isForgotten && !counted.includes(purpose)) return;
  const here = (await place()) ?? (isForgotten ? { ...newPhone, screen: 'register device otp' } : newPhone);
  const isSure = isForgotten || here === providentFund;
  const more = { element_value: isSure || (await storage.read('ON_PROCESS_OTP')) !== null };
  const section = isSure ? 'kyc flow' : newPhone.section;
  tapEvent('tap_input', { section, screen: here.screen, element: 'otp', type: 'otp', more });
  activityLog(`${here.screen} : ${isSure ? 'otp' : 'submit otp'}`, '');
}
