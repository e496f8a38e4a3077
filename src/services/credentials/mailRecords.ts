/*
 * Reports what happens on the pages that tell of a mailed link. Two stored values choose the names
 * used: `SaveStatus` picks the conversion screen, and `sendEmailCheck` marks a sign-up whose mail
 * page hasn't been submitted yet. Opening a page looks only at the first, while a tap looks at
 * `sendEmailCheck` before it.
 */
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, tapEvent } from '../activity';
import { chooseBiometry } from '../session/biometricChoice';

const signUp = ['soft onboarding flow', 'send email verification'] as const;
const conversion: Readonly<Record<string, string>> = {
  'no email and no mobile': 'convert no info send email verification',
  'no mobile': 'convert no mobile send email verification',
  'no email': 'convert no email send email verification',
};

/** What the conversion of an earlier customer found out: it decides how the reports name the page. */
async function readConversion() {
  // Storage holds text, so a saved null comes back as the word 'null' and has to be turned back.
  const found = await storage.read('SaveStatus');
  return found === 'null' ? null : found;
}

async function recordMailPage() {
  const screen = conversion[(await readConversion()) ?? ''];
  if (screen) recordScreen('pvd convert flow', screen);
  else recordScreen(...signUp);
}

/** What each page does as it opens that tells of a mail with a link. */
export function enterMailPage() {
  storage.write('prevScreen', 'softonboarding').catch(() => {});
  // The next sign-in offers it anew.
  chooseBiometry(undefined).catch(() => {});
  recordMailPage();
}

export async function recordAnswer(element: 'submit' | 'resend email') {
  const found = await readConversion();
  const resends = element === 'resend email';
  const tap = { element, type: resends ? 'text' : 'primary btn', always: true };
  if ((await storage.read('sendEmailCheck')) === 'true') {
    const [section, screen] = signUp;
    tapEvent('tap_button', { section, screen, ...tap });
    // A resend leaves `sendEmailCheck` at 'true', so the later submit is still reported as
    // sign-up; only that submit ends it.
    if (resends) return;
    activityLog(`${screen} : ${element}`, '');
    recordScreen(section, 'login');
    await storage.write('sendEmailCheck', 'false');
  } else if (found === null) {
    tapEvent('tap_button', { section: 'login flow', screen: 'send email register device', ...tap });
  } else {
    const screen = conversion[found];
    // A status without a screen of its own is not reported at all.
    if (!screen) return;
    tapEvent('tap_button', { section: 'pvd convert flow', screen, ...tap });
    // Of the resends, only those of customers with neither contact reach the activity log.
    if (!resends || found === 'no email and no mobile') activityLog(`${screen} : ${element}`, '');
  }
}
