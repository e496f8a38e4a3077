/*
 * Shows the notice about the tax deduction in the customer's language and records the answer.
 * Agreeing calls `answer` directly, while declining first opens a dialog whose confirmation does
 * so. Either way the answer is dispatched and `moveOn` leaves the page; closing leaves without an
 * answer.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { back, go, removePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { consentRecord, consents, loadConsentVersions } from '@/services/consents';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { updateUserPdpa } from '@/store/slices/onboarding';
import { Dialog } from '@/ui/Dialog';
import { TermsPage } from '@/ui/documents/TermsPage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { useBusy } from '@/ui/useBusy';
import { agree, decline } from './texts';

const texts = {
  title: { english: 'Notice of Intent to claim\na Tax deduction', thai: 'แจ้งความประสงค์จะใช้สิทธิ\nขอยกเว้นภาษีเงินได้' },
  sure: { english: 'Decline the tax deduction?', thai: 'ไม่ใช้สิทธิยกเว้นภาษีใช่หรือไม่' },
  meaning: {
    english: 'You will not be able to deduct your SSF and RMF investments from your taxable income.',
    thai: 'ท่านจะไม่สามารถนำเงินลงทุนใน SSF และ RMF ไปใช้สิทธิยกเว้นภาษีเงินได้',
  },
  confirm: { english: 'Confirm', thai: 'ยืนยัน' },
  cancel: { english: 'Cancel', thai: 'ยกเลิก' },
};

const flow = 'kyc flow';
const page = 'ssf and rmf consent';
/**
 * Gives the taps on this page the same section and screen, so that only the element differs.
 */
const record = (element: string, type?: string) =>
  tapEvent('tap_button', { section: flow, screen: page, element, type });

/** The notice to the tax office, whose text comes from the service. */
export default function ConsentFund({
  route: { params: { checkPdpaFrom, fromScreen } = {} },
}: PageProps<{ checkPdpaFrom: string; fromScreen: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const isThai = useLanguage() === 'thai';
  const [busy, setBusy] = useBusy<true>();
  const [declines, setDeclines] = useState(false);
  // The id is turned into a string first, since a number would never equal the type under ===.
  const notice = useAppSelector(({ onboardingReducer }) =>
    onboardingReducer.consentVersion.find(({ consentTypeId }) => String(consentTypeId) === consents.taxDeduction.type),
  );
  // Nobody agrees to what they can't read.
  const terms = (isThai ? notice?.consentDetailTH : notice?.consentDetailEN) || undefined;
  // True once a load has come back. Only then is a retry offered, so none shows during the first
  // attempt.
  const [hasAsked, setAsked] = useState(false);
  // Must stay the same function between renders: it sets state, and a new one each time would set
  // off the effect below again and again.
  const load = useCallback(() => {
    setAsked(false);
    loadConsentVersions().then(() => setAsked(true));
  }, []);
  useEffect(() => {
    if (!terms) load();
  }, [terms, load]);

  // Where the visit came from decides the way out. 'Feed' is asked first and wins over 'Settings';
  // any other origin goes on to the account opening.
  const moveOn = () => {
    if (checkPdpaFrom === 'Feed') removePage(key);
    else if (fromScreen === 'Settings') back();
    else go('AccountOpeningIntro');
  };
  // The refusal is logged as 'confirm' because it comes from that button in the dialog; 'decline'
  // was logged when the dialog opened.
  const answer = (agrees: boolean) => {
    record(agrees ? 'consent' : 'confirm');
    activityLog(page, flow);
    recordScreen(flow, 'step to open account');
    setBusy(true);
    setDeclines(false);
    // Not awaited: the page is left at once, whatever becomes of the update.
    dispatch(updateUserPdpa(consentRecord('taxDeduction', agrees), fromScreen === 'Settings'));
    moveOn();
  };
  // Only opens the dialog. Nothing is recorded as refused until that is confirmed, and cancelling
  // leads back to the notice.
  const refuse = () => {
    record('decline');
    activityLog(page, flow);
    setDeclines(true);
  };
  const close = () => {
    record('icon close', 'icon');
    activityLog(page, flow);
    moveOn();
  };
  // Without terms there is no button to agree, but declining and closing remain possible.
  return (
    <>
      <TermsPage
        title={t(texts.title)}
        leave={{ icon: fromScreen === 'Settings' ? 'left' : 'x', onPress: close }}
        terms={terms}
        onRetry={hasAsked ? load : undefined}
        accept={terms ? { content: t(agree), busy, onPress: () => answer(true) } : undefined}
        refuse={{ content: t(decline), disabled: busy, onPress: refuse }}
      />
      <Dialog
        visible={declines}
        title={t(texts.sure)}
        text={t(texts.meaning)}
        onClose={() => setDeclines(false)}
        actions={
          <>
            <PrimaryButton content={t(texts.confirm)} onPress={() => answer(false)} />
            <PrimaryButton content={t(texts.cancel)} kind="outline" onPress={() => setDeclines(false)} />
          </>
        }
      />
    </>
  );
}
