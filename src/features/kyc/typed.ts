import { useState } from 'react';
import type { RouteName } from '@/navigation/pages';
import { store } from '@/store';
import { keepTyped } from '@/store/slices/onboarding';

/** Another way to prove who one is begins with other papers. */
const nameOf = (page: RouteName) => `${store.getState().onboardingReducer.progress.channel} ${page}`;

/**
 * Keeps the form of a step that is left unsent, until the session ends: whoever looks at the step before finds it again as
 * they left it. Without values it is forgotten.
 */
export const keepForm = (page: RouteName, values?: object) =>
  void store.dispatch(keepTyped({ [nameOf(page)]: values }));

/** The form of a step. Undefined until its page has read what it begins with, unless it was left unsent. */
export const useForm = <Form extends object>(page: RouteName, isAnew = false) =>
  useState(() => {
    const { typed } = store.getState().onboardingReducer;
    return isAnew ? undefined : (typed[nameOf(page)] as Form | undefined);
  });
