import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store';

/** The accounts that were chosen to come along. Whoever goes on with an earlier sign-in's proof has all of them. */
export const chosenOf = createSelector(
  [(state: RootState) => state.fernlinkReducer.userDetails_Fernlink?.unitHolderAll],
  (accounts = []) => accounts.filter(({ checked }) => checked !== false),
);
