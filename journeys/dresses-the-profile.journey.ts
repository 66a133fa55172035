import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { profilesOf } from '../sandbox/data/agentProfiles';
import { contentOf, type Medium, mediaOf } from '../sandbox/data/media';
import { expect, type Fixtures, journey } from './journey';
import { signIn } from './signIn';

const photo = (name: string) => join(__dirname, '../sandbox/data/photos', `${name}.jpg`);

async function openProfile({ page, sandbox }: Pick<Fixtures, 'sandbox'> & { page: Page }) {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: /Mei Lin/ }).click();
  await page.getByText('Edit profile').click();
  return {
    pictures: (...classes: string[]) => mediaOf(sandbox.world).of(1001, ...classes),
    async choose(button: string, ...names: string[]) {
      const library = page.waitForEvent('filechooser');
      await page.getByRole('button', { name: button, exact: true }).click();
      await (await library).setFiles(names.map(photo));
    },
    async crop() {
      await page.getByTestId('crop-area').last().waitFor();
      await page.getByRole('button', { name: 'Apply' }).click();
    },
  };
}

journey('an agent puts new pictures on the profile', async ({ page, sandbox }) => {
  const { pictures, choose, crop } = await openProfile({ page, sandbox });

  await page.getByRole('button', { name: 'Edit: Profile photo' }).click();
  await page.getByRole('button', { name: 'Delete' }).click();
  const question = page.getByRole('dialog');
  await expect(question).toBeVisible();
  await page.goBack(); // closes the question alone
  await expect(question).toBeHidden();

  // A new photo, over a network that loses the first attempt.
  await choose('New photo', 'portrait-2');
  await page.getByTestId('crop-area').waitFor();
  sandbox.faults.order({ request: 'POST .*/v0/original', status: 503 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Your changes could not be saved')).toBeVisible();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();

  // In a frame, which is drawn into the picture.
  await page.getByRole('button', { name: 'Frame' }).click();
  await page.getByRole('button', { name: 'Call now' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('button', { name: 'Edit: Cover' })).toBeVisible();
  expect(profilesOf(sandbox.world).get(1001)?.frame.frameText).toBe('CALL NOW');
  const framed = pictures('APHO').sort((one, other) => other.id - one.id)[0] as Medium;
  const drawn = await contentOf(framed, 'modified');
  expect(drawn.size).not.toBe((await contentOf(framed, 'original')).size);

  // A slideshow in place of the cover.
  await page.getByRole('button', { name: 'Edit: Cover' }).click();
  await choose('New slideshow', 'house', 'living', 'kitchen');
  await page.getByRole('button', { name: 'Photo 2' }).click();
  await page.getByRole('button', { name: 'Crop' }).click();
  await crop();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByTestId('profile-carousel-container')).toBeVisible();
  const slides = pictures('ABGPH').map(({ caption, modified }) => [caption, Boolean(modified)]);
  expect(slides).toEqual([
    ['house.jpg', false],
    ['living.jpg', true],
    ['kitchen.jpg', false],
  ]);
});

journey('the first choice of a cover gives way to another one', async ({ page, sandbox }) => {
  const { pictures, choose, crop } = await openProfile({ page, sandbox });
  await page.getByRole('button', { name: 'Edit: Cover' }).click();
  await choose('New photo', 'house');
  await crop();
  await choose('New photo', 'living');
  await crop();
  await page.getByRole('button', { name: 'Save' }).click();

  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(pictures('ABGPH').map(({ caption }) => caption)).toEqual(['living.jpg']);
});
