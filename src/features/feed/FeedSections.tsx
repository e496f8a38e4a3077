import type { ComponentType } from 'react';
import { useAppSelector } from '@/store/hooks';

/** The sections by the names that the service orders them by. One that has nothing to show draws nothing. */
const sections: Record<string, ComponentType> = {};

/** In this order where the service has none. */
const usual = Object.keys(sections);

/** There is something to show, old or new. */
export const useHasFeed = () =>
  useAppSelector(({ feedReducer }) =>
    Object.values(feedReducer).some((value) => Array.isArray(value) && value.length > 0),
  );

export function FeedSections() {
  const order = useAppSelector(({ feedReducer }) => feedReducer.feedSortList);
  return (order.length > 0 ? order : usual).map((name, place) => {
    const Section = sections[name];
    // biome-ignore lint/suspicious/noArrayIndexKey: the service may name a section twice
    return Section && <Section key={`${name} ${place}`} />;
  });
}
