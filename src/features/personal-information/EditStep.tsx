import { type ReactNode, useEffect } from 'react';
import { go } from '@/navigation/go';
import { beginEdit } from '@/services/account-opening/applicationStatus';
import type { TextEntry } from '@/shared/language';
import { personalInformationLabels } from '@/shared/texts/profile';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';

const ok = { english: 'Ok', thai: 'ตกลง' };

export const toOverview = () => go('PersonalInformationSetting', { message: 'main edit profile' });

/** Only the call centre can help. What was typed is gone. */
export function tellImpossible() {
  toOverview();
  go('UnableToProceed', { error: 'ERROR', step: '' });
}

interface Props {
  /** Where an application would go on another day. */
  marker?: string;
  /** What the section still lacks. */
  missing?: TextEntry;
  onSave: () => void;
  onLeave?: () => void;
  children: ReactNode;
}

/** The page on which one section of an application is corrected. While it is open, the company doesn't decide. */
export function EditStep({ marker = '', missing, onSave, onLeave = toOverview, children }: Props) {
  useEffect(() => beginEdit(), []);
  return (
    <KycStep title={personalInformationLabels.edit} marker={marker || false} onLeave={onLeave}>
      {children}
      <NextStep content={ok} missing={missing} onPress={onSave} />
    </KycStep>
  );
}
