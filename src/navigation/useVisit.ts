import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { nextFrame } from '@/shared/nextFrame';

/** Asks for something with each visit to the page, once that has been drawn: nobody waits for the question. */
export function useVisit(ask: () => unknown) {
  useFocusEffect(
    useCallback(() => {
      let shows = true;
      nextFrame().then(() => shows && ask());
      return () => {
        shows = false;
      };
    }, [ask]),
  );
}
