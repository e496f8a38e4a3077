import type { Browser, CDPSession, Page } from 'playwright-core';

/** Over three seconds: in how many of their 180 frames the list had run out of cards, and how many the script missed. */
async function watchList() {
  let bare = 0;
  const look = ({ target }: Event) => {
    const list = target as HTMLElement;
    const last = list.firstElementChild?.lastElementChild?.lastElementChild;
    if (!last || last.getBoundingClientRect().bottom < list.getBoundingClientRect().bottom) bare++;
  };
  addEventListener('scroll', look, true);
  const first = await new Promise<number>(requestAnimationFrame);
  let drawn = 0;
  while ((await new Promise<number>(requestAnimationFrame)) - first < 3008) drawn++;
  removeEventListener('scroll', look, true);
  return { bare, missed: Math.max(0, 180 - drawn) };
}

/** What the browser notes of each frame. It may note one twice: once as it showed, once when the script has caught up. */
interface Frame {
  frame_sequence: number;
  state: string;
  scroll_state: string;
  has_missing_content: boolean;
}

/** The frames of a moving list that never reached the screen, or did with holes in them. */
function lostFrames(trace: Buffer) {
  const { traceEvents }: { traceEvents: { args?: { frame_reporter?: Frame } }[] } = JSON.parse(trace.toString());
  const frames = traceEvents
    .flatMap(({ args }) => args?.frame_reporter ?? [])
    .filter(({ scroll_state, state }) => scroll_state !== 'SCROLL_NONE' && state !== 'STATE_NO_UPDATE_DESIRED');
  if (frames.length < 90) throw new Error('The browser has not seen the list move.');
  const isWhole = ({ state, has_missing_content }: Frame) => state !== 'STATE_DROPPED' && !has_missing_content;
  return [...Map.groupBy(frames, (frame) => frame.frame_sequence).values()].filter((notes) => !notes.some(isWhole))
    .length;
}

/**
 * Four strokes over a touch pad, each faster than the one before, past some 150 funds. Browsers and phones move a list
 * without its script, and only the browser's own strokes show that: the ones a test sends point by point are held back
 * until the page has drawn another frame.
 */
export async function scroll(browser: Browser, page: Page, client: CDPSession) {
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  const watching = page.evaluate(watchList);
  for (const speed of [2000, 4500, 7000, 9000]) {
    await client.send('Input.synthesizeScrollGesture', { x: 195, y: 700, yDistance: -0.7 * speed, speed });
  }
  const { bare, missed } = await watching;
  return {
    'Scrolling for 3 s, lost frames': lostFrames(await browser.stopTracing()),
    '… frames with cards missing': bare,
    '… frames that the script missed': missed,
  };
}
