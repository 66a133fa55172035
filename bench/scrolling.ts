import type { CDPSession, Page } from '@playwright/test';
import { rounds } from './compare';

const frame = 1000 / 60;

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

/** Counts the frames that are missing while a finger sweeps over the list. */
async function sweep(page: Page, devtools: CDPSession, distance: number) {
  const frames = page.evaluate(async () => {
    const times: number[] = [];
    const end = performance.now() + 3000;
    while (performance.now() < end) times.push(await new Promise(requestAnimationFrame));
    return times;
  });
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 500,
    yDistance: distance,
    speed: Math.abs(distance) / 2.5,
    gestureSourceType: 'touch',
  });
  const times = await frames;
  const missing = times
    .slice(1)
    .map((time, index) => Math.round((time - (times[index] ?? 0)) / frame) - 1);
  return {
    shown: times.length,
    dropped: missing.reduce((sum, count) => sum + Math.max(0, count), 0),
  };
}

/** The share of frames that are missing, in percent, over many sweeps up and down. */
export async function scroll(page: Page, devtools: CDPSession) {
  let [shown, dropped] = [0, 0];
  for (let round = 0; round < rounds; round++) {
    const result = await sweep(page, devtools, round % 2 ? -8000 : 8000);
    shown += result.shown;
    dropped += result.dropped;
  }
  return (100 * dropped) / (shown + dropped);
}
