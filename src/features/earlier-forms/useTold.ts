import { useEffect } from 'react';
import { nationalityOf } from '@/services/account-opening/accountOpening';
import type { IdentityRecord } from '@/services/account-opening/identityRecord';
import type { FormValues } from '@/shared/fieldDefinition';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { changeField } from '@/store/slices/form';
import { requestIdentityData } from '@/store/slices/onboarding';
import type { Places } from './formValues';

/**
 * What an identity provider has told fills the fields of a form that are still empty. The web platform's own customers need
 * nobody to vouch for them. `asks`: nobody may have asked the provider yet.
 */
export function useTold(form: string, valuesOf: (record: IdentityRecord, places: Places) => FormValues, asks = false) {
  const record = useAppSelector(({ onboardingReducer }) => onboardingReducer.identityData);
  const isVouchedFor = useAppSelector(
    (state) => !state.auth.fromFernlink && (state.onboardingReducer.nationality || nationalityOf(state)) === 'THAI',
  );
  const isKnown = Object.keys(record).length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    if (isVouchedFor && asks && !isKnown) store.dispatch(requestIdentityData());
  }, []);
  useEffect(() => {
    if (!isVouchedFor || !isKnown) return;
    const fill = ({ placesNamed }: { placesNamed: Places }) => {
      const values = store.getState().form[form]?.values ?? {};
      for (const [field, value] of Object.entries(valuesOf(record, placesNamed))) {
        if (!values[field]) store.dispatch(changeField(form, field, value));
      }
    };
    // Without the table of places everything is filled in by hand.
    import('@/shared/thaiAddressTable').then(fill, () => {});
  }, [isVouchedFor, isKnown, record, form, valuesOf]);
}
