/*
 * Shows the offer to sign in by face or finger, and reports what was seen and chosen. The answer
 * is reported first and only then passed on to accept or decline. With the face sensor the flow is
 * looked up for the reports, with the fingerprint it is fixed as the login flow.
 */
import { useEffect } from 'react';
import secure from '@/assets/pictures/notice-secure';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';
import { accept, decline, flowName } from './biometricAnswer';

const later = { english: 'Not now', thai: 'ไม่ใช้ตอนนี้' };
const screen = 'setup biometric';

interface Props {
  texts: Record<'title' | 'text' | 'use', TextEntry>;
  /** The names that the reports have for the page and the sensor. */
  page: string;
  sensor: 'face id' | 'fingerprint';
}

/** Offers, once on each phone, to sign in by face or finger from now on. */
export function BiometricOffer({ texts, page, sensor }: Props) {
  const t = useText();
  const byFace = sensor === 'face id';
  useEffect(() => {
    recordScreen(page, page);
    // The fingerprint page reports only itself here; its setup screen follows with the answer, if
    // the configuration asks for it.
    if (!byFace) return;
    flowName().then((section) => {
      recordScreen(section, screen);
      if (section === 'soft onboarding flow') analytics.loggedIn('login flow');
    });
  }, [page, byFace]);

  const answer = async (used: boolean) => {
    const section = byFace ? await flowName() : 'login flow';
    // Using it counts as primary except in 'pvd convert flow', refusing only in 'soft onboarding
    // flow'. In the latter both answers are thus primary.
    const isPrimary = used ? section !== 'pvd convert flow' : section === 'soft onboarding flow';
    const element = `${used ? 'enable' : 'disable'} ${sensor}`;
    recordTap({ section, screen, element, type: isPrimary ? 'primary btn' : 'secondary btn' });
    if (!byFace && config.FIREBASE_ANALYTIC_EVENT === 'true') recordScreen(section, screen);
    if (used) return accept();
    if (byFace) await storage.remove('prevScreen');
    await decline(byFace);
  };
  return (
    <NoticePage
      picture={secure}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.use), onPress: () => answer(true) }}
      second={{ content: t(later), onPress: () => answer(false) }}
    />
  );
}
