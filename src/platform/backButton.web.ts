/** So many presses are caught while the app is too busy to answer. */
const reserve = 5;

const height = (): number => history.state?.height ?? 0;

/**
 * Tells of the browser's Back, which would else leave the app. Entries of the app's own lie below the one that shows, and it
 * returns from them at once. Browsers skip what was laid down without a tap, so a tap does that: the first one, and those
 * after a frame has added entries of its own. Where the app leads on from such a frame by itself, its step does.
 */
export function followBackButton(press: () => void, onStep: (work: () => void) => () => void) {
  const end = new AbortController();
  const { signal } = end;
  let top = height();
  let length = 0;
  const stand = () => {
    if (height() === top && history.length === length) return;
    top = height();
    do history.pushState({ height: ++top }, '');
    while (top < reserve);
    length = history.length;
  };
  const move = () => {
    if (height() < top) history.go(top - height());
    else press();
  };
  addEventListener('click', stand, { signal, capture: true });
  addEventListener('keydown', stand, { signal, capture: true });
  addEventListener('popstate', move, { signal });
  signal.addEventListener(
    'abort',
    onStep(() => length > 0 && stand()),
  );
  return () => end.abort();
}
