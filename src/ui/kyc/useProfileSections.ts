import { useMemo } from 'react';
import { profileSections } from '@/services/account-opening/profileSections';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { useThaiAddresses } from './AddressBlock';

const none = [] as const;

/** The sections of the application that the company has, as forms and cards take them. */
export function useProfileSections() {
  const profile = useAppSelector(({ profileReducer }) => profileReducer);
  const language = useLanguage();
  const { table = none } = useThaiAddresses();
  return useMemo(() => profileSections(profile, table, language), [profile, table, language]);
}
