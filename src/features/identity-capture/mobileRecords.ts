import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, type Tap, tapEvent } from '@/services/activity';

const counter = { section: 'kyc flow', screen: 'seven eleven input mobile no' };
/** The reports know this page of the provident fund by two names, and call all that happens there an input. */
const joining = { section: 'pvd onboarding flow', screen: 'new to pvd onboarding insert mobile' };
const member = { section: 'new to pvd flow', screen: 'new to pvd insert mobile' };

export interface Customer {
  converted: boolean;
  hasEmail: boolean;
}

async function placeOf({ converted, hasEmail }: Customer) {
  const missing = hasEmail ? 'no mobile' : 'no info';
  if (converted) return { section: 'pvd convert flow', screen: `convert ${missing} enter mobile number` };
  const channel = await storage.read('Account_Opening_Channel');
  return channel === '7-11' ? counter : channel === 'PVD' ? member : undefined;
}

export async function recordOpening(customer: Customer) {
  const place = await placeOf(customer);
  const { section, screen } = place === member ? joining : (place ?? {});
  if (section && screen) recordScreen(section, screen);
}

async function record(customer: Customer, tap: Pick<Tap, 'element' | 'type' | 'more'>, event = 'tap_button') {
  const place = await placeOf(customer);
  if (place) tapEvent(place === member ? 'tap_input' : event, { ...place, ...tap });
  return place;
}

export function recordLeaving(customer: Customer) {
  record(customer, { element: 'icon chevron left', type: 'icon' });
  activityLog(`${counter.screen} : icon chevron left`, '');
}

export const recordNumber = (customer: Customer, wasRight: boolean) =>
  void record(
    customer,
    { element: 'phone number', type: 'text input', more: { element_value: wasRight } },
    'tap_input',
  );

export async function recordSubmit(customer: Customer, number: string) {
  const place = await record(customer, { element: 'submit' });
  if (customer.converted || config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  if (place === counter) activityLog(`${counter.screen} : submit`, number);
  activityLog('input mobile no : submit', number);
}
