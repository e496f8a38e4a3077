import type { ReactNode } from 'react';

/** A phone has no such way to break lines. */
export const evenLines = (text: string, end?: ReactNode): ReactNode => (end ? [text, end] : text);
