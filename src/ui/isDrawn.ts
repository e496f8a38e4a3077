import type { ReactNode } from 'react';

/** Whether a value is drawn. All else is words, also where a service writes them as a number: a phone needs a text around. */
export const isDrawn = (value: ReactNode) => typeof value === 'object' && value !== null;
