import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { listingsOf } from '../sandbox/data/listings';
import { mediaOf } from '../sandbox/data/media';
import { expect, journey } from './journey';
import { signIn } from './signIn';

/** One that the older editor handles. */
const listingId = 24010001;
const photo = join(__dirname, '../sandbox/data/photos/skyline.jpg');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const more = (page: Page, name: string) => button(page, `More options: ${name}`);

/** Rests on a photo until it can be taken to the place of another. */
async function drag(page: Page, from: string, to: string) {
  await more(page, from).click({ trial: true }); // nothing takes a press right after a page has closed
  const [start, end] = [await more(page, from).boundingBox(), await more(page, to).boundingBox()];
  if (!start || !end) throw new Error('A photo is missing.');
  await page.mouse.move(start.x - 20, start.y + 50);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(end.x - 20, end.y + 50, { steps: 10 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

journey('an agent shows a listing from its best side', async ({ page, sandbox }) => {
  const media = mediaOf(sandbox.world);
  const captions = () => media.of(listingId, 'UPHO').map(({ caption }) => caption);
  const newest = listingsOf(sandbox.world).find(({ id }) => id === listingId);
  Object.assign(newest ?? {}, { postedAt: Date.now(), updatedAt: Date.now() });
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'More options').first().click();
  await page.getByText('Edit', { exact: true }).click();
  await page.getByRole('button', { name: 'Media', exact: true }).click();

  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Add photos').click();
  await (await choosing).setFiles(photo);
  await more(page, 'Photo').click();
  await page.getByText('Edit caption').click();
  await button(page, 'Add a caption').click();
  await page.getByRole('textbox', { name: 'Add a caption' }).fill('View at night');
  await button(page, 'OK').click();
  await button(page, 'Save').last().click();
  await drag(page, 'View at night', 'Exterior');
  await expect.poll(() => captions()[0]).toBe('View at night');

  await button(page, 'Choose floor plans of the project').click();
  await page.getByRole('checkbox', { name: 'Type B' }).click();
  await button(page, 'Done').click();
  await expect(more(page, 'Type B')).toBeVisible();

  await button(page, 'Add a video').click();
  await button(page, 'Embed a video link').click();
  const link = page.getByRole('textbox', { name: 'Link or embed code' });
  await link.fill('https://www.youtube.com/playlist?list=homes');
  await button(page, 'Add').last().click();
  await expect(page.getByText("Playlists can't be embedded")).toBeVisible();
  await link.fill('https://youtu.be/dQw4w9WgXcQ');
  // A press right after another is taken for a slip.
  await expect(async () => {
    await button(page, 'Add').last().click();
    await expect(link).toBeHidden({ timeout: 1000 });
  }).toPass();
  const videos = media.of(listingId, 'UMOV').map(({ videoEmbedHtml }) => videoEmbedHtml);
  expect(videos).toEqual(['https://www.youtube.com/embed/dQw4w9WgXcQ']);
});
