/*
 * Shows the risk level choice as step one and passes the chosen id on to 'PreQuestion'. Choosing a
 * level only reports a tap; going on writes the log entry and then navigates, with `screen`
 * carried along from the route for the pages that follow.
 */
import { useEffect } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { LevelChoice } from './LevelChoice';

const known = { section: 'suitability flow', screen: 'select risk level' };

/** The first step of the assessment. */
export default function Questions({ route: { params } }: PageProps<{ screen: string }>) {
  useEffect(() => recordScreen(known.section, known.screen), []);
  return (
    <LevelChoice
      riskStep={1}
      known={known}
      onSelect={(id) => tapEvent('tap_input', { ...known, element: DATA[id - 1]?.title.english ?? '', type: 'radio' })}
      onNext={(id) => {
        activityLog('select risk level : next', id);
        go('PreQuestion', { id, screen: params?.screen });
      }}
    />
  );
}
