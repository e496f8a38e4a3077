/** The little of it that tests of hooks need. The app itself never imports it. */
declare module 'react-dom' {
  export function flushSync(update: () => void): void;
}

declare module 'react-dom/client' {
  export function createRoot(place: Element): { render(what: React.ReactNode): void; unmount(): void };
}
