/*
 * Reports each step on the page where somebody enters a new address. The section and screen come
 * from the stored `SaveStatus` and from whether the signed-in customer is converted, so one tap
 * can be filed under four different places.
 */
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { activityLog, recordScreen, tapEvent } from '../activity';

const signUp = { section: 'soft onboarding flow', screen: 'set email and pass' };
const conversion = { section: 'pvd convert flow', screen: 'convert no email enter email' };
const withoutContacts = { section: 'pvd convert flow', screen: 'convert no info enter email' };
const byNumber = { section: 'convert customer flow', screen: 'convert verify by mobile no input email' };
const submitted = `${byNumber.screen} : submit`;

const isConverted = () => store.getState().auth.convertedCustomer;

/** The reports name the page by the road to it, and its button by another one. */
async function placeOf(isButton = false) {
  // This goes first: a customer with neither contact may be converted too, and would otherwise be
  // filed under `conversion`.
  if ((await storage.read('SaveStatus')) === 'no email and no mobile') return withoutContacts;
  return isConverted() ? conversion : isButton ? byNumber : signUp;
}
const pressed = async (element: string, type?: string) =>
  tapEvent('tap_button', { ...(await placeOf(true)), element, type });

/** What the reports hear where somebody gives a new address in place of none. */
export const newAddressRecords = {
  opened(message?: string) {
    const screens: Readonly<Record<string, typeof signUp>> = {
      VerifyExistUser_cc: withoutContacts,
      VerifyExistUser_cc_mobile: conversion,
    };
    // A converted customer with any other message gets no screen report; everyone who isn't
    // converted counts as sign-up.
    const here = isConverted() ? screens[message ?? ''] : signUp;
    if (here) recordScreen(here.section, here.screen);
  },
  async entered(field: 'value' | 'confirmation') {
    const element = field === 'value' ? 'email' : 'confirm email';
    // The report carries false in place of what was typed.
    const more = { element_value: false };
    tapEvent('tap_input', { ...(await placeOf()), element, type: 'text input', more });
  },
  submitted(address: string) {
    pressed('submit');
    // The comparison is by identity, so `placeOf` must hand out the constant itself, not a copy.
    // Every other place, `withoutContacts` included, is logged under the screen of `conversion`.
    placeOf(true).then((place) =>
      activityLog(place === byNumber ? submitted : `${conversion.screen} : submit`, address),
    );
    // `submitted` is the text constant here, not this method. This entry is logged before the one
    // above, which waits for storage.
    activityLog(submitted, '');
  },
  /** Somebody else has the address. */
  changed: () =>
    tapEvent('tap_button', { ...withoutContacts, element: 'change email', location: 'on pop up', type: 'primary btn' }),
  left() {
    pressed('icon chevron left', 'icon');
    activityLog('greeting : icon chevron left');
  },
};
