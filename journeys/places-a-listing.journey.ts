import type { Page } from '@playwright/test';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'my' });

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const choose = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).last().click();
const pick = async (page: Page, field: string, option: string) => {
  await press(page, `${field}, Select an option`);
  await choose(page, option);
};

journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByText('New listing').click();
  await choose(page, 'Sale');
  await choose(page, 'Now');
  await press(page, 'Next');
});

journey('a house that the search does not know is placed by hand', async ({ page, sandbox }) => {
  await press(page, 'Next');
  await expect(page.getByText('Enter the name of the property')).toBeInViewport();

  await page.getByText('Search by name').click();
  sandbox.faults.order({ request: 'objectType=PROPERTY', status: 503 });
  await page.getByRole('dialog').getByRole('textbox').fill('Rumah Kita');
  await press(page, 'Try again');
  await expect(page.getByText('No project of this name was found.')).toBeVisible();
  await page.getByText('Enter it manually').click();
  await press(page, 'Use this name');
  await expect(page.getByText('Enter the name of the property')).toBeHidden();

  await pick(page, 'Property type', 'Landed House');
  await pick(page, 'Property sub-type', 'Terrace House');
  await pick(page, 'Unit type', 'Corner Lot');
  sandbox.faults.order({ request: 'locations/level/600', status: 503 });
  await pick(page, 'State', 'Penang');
  await press(page, 'City, Select an option');
  await press(page, 'Try again');
  await choose(page, 'Georgetown');
  await page.getByRole('checkbox', { name: 'The property is in no township' }).click();
  await pick(page, 'Tenure', 'Freehold');
  await press(page, 'Strata');
  await press(page, 'Next');

  await expect(page.getByText('Floor size', { exact: true })).toBeVisible();
});

journey('an agent reports a project whose place is wrong', async ({ page, sandbox }) => {
  await page.getByText('Search by name').click();
  await page.getByRole('dialog').getByRole('textbox').fill('kiara');
  await press(page, /^Seri Kiara Residence/);
  await expect(page.getByTestId('mapMarker')).toBeAttached();

  await press(page, 'Report a location issue');
  await press(page, 'Send');
  await expect(page.getByText('Choose what is wrong')).toBeVisible();
  await choose(page, 'The pin is in the wrong place');
  sandbox.faults.order({ request: 'building-request', status: 503 });
  await press(page, 'Send');
  await expect(page.getByText('Your report was not sent. Try again.')).toBeVisible();
  await press(page, 'Send');
  await expect(page.getByText('Thank you. We will look into it.')).toBeVisible();
  await expect(page.getByText('Correct address', { exact: true })).toBeHidden();
});
