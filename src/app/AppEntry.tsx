import { AppShell } from './AppShell';

/** What the platform starts. Woken for work in the background, the app draws nothing. */
export const AppEntry = ({ isHeadless }: { isHeadless?: boolean }) => (isHeadless ? null : <AppShell />);
