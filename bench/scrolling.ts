import type { CDPSession, Page } from '@playwright/test';
import { rounds } from './compare';

interface Trace {
  traceEvents: {
    args?: { frame_reporter?: { state: string; scroll_state: string; frame_type?: string } };
  }[];
}

/** Goes to the end of the list, where the next page is loaded, until it is so high. */
export const load = (page: Page, height: number) =>
  page.evaluate(async (wanted) => {
    const lists = [...document.querySelectorAll('div')];
    const list = lists.reduce((a, b) =>
      b.scrollHeight - b.clientHeight > a.scrollHeight - a.clientHeight ? b : a,
    );
    while (list.scrollHeight < wanted) {
      list.scrollTop = list.scrollHeight;
      await new Promise((done) => setTimeout(done, 20));
    }
  }, height);

/**
 * Counts the frames of a scroll, as the browser reports them, and those that did not move along or
 * lacked a row.
 */
async function sweep(page: Page, devtools: CDPSession, distance: number) {
  const browser = page.context().browser();
  await browser?.startTracing(page, {
    categories: ['disabled-by-default-devtools.timeline.frame'],
  });
  const blank = page.evaluate(async () => {
    const end = performance.now() + 3000;
    let count = 0;
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      const lowest = document.elementFromPoint(innerWidth / 2, innerHeight - 100);
      if (!lowest?.closest('[style*=" top: "]')) count += 1;
    }
    return count;
  });
  // The browser turns the touches of this gesture into no scrolling.
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 500,
    yDistance: distance,
    speed: Math.round(Math.abs(distance) / 2.8),
    gestureSourceType: 'mouse',
  });
  const lacking = await blank;
  const trace: Trace = JSON.parse(String(await browser?.stopTracing()));
  const states = trace.traceEvents.flatMap(({ args }) => {
    const { state, scroll_state, frame_type } = args?.frame_reporter ?? {};
    const isScroll = scroll_state && scroll_state !== 'SCROLL_NONE' && frame_type !== 'FORKED';
    return isScroll && state !== 'STATE_NO_UPDATE_DESIRED' ? `${scroll_state} ${state}` : [];
  });
  // Where the page itself scrolls, what is shown without its part stands still.
  const still = /DROPPED|MAIN_THREAD STATE_PRESENTED_PARTIAL/;
  return {
    frames: states.length,
    dropped: states.filter((state) => still.test(state)).length + lacking,
  };
}

/** The share of frames that are missing, in percent, over many sweeps up and down. */
export async function scroll(page: Page, devtools: CDPSession) {
  let [frames, dropped] = [0, 0];
  for (let round = 0; round < rounds; round++) {
    const result = await sweep(page, devtools, round % 2 ? -5000 : 5000);
    frames += result.frames;
    dropped += result.dropped;
  }
  return (100 * dropped) / frames;
}
