import { createContext, use } from 'react';

/** Whether the page was asked to go on while something was missing: from then on each of its fields says what it lacks. */
export const Asked = createContext({ isAsked: false, ask() {} });
export const useAsked = () => use(Asked).isAsked;
