import type { BuildProfileId } from '@core/env';
import { type ListingCreationEntity, ListingDao } from '@core/local-database';
import { failure, success } from '@core/result';
import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { openDraft } from '../testing/openDraft';
import {
  activeBrandTabAtom,
  descriptionBrandTabAtom,
  isCrossListedAtom,
  shouldRenderBrandTabAtom,
} from './brandTabs';
import { buildDescriptionErrorMessage, resolveDescriptionErrorBrands } from './descriptionErrors';
import * as fields from './descriptionFields';
import { SetDescriptionUseCase, SetHeadlineUseCase } from './descriptionSetters';

type Answers = Partial<ListingCreationEntity>;
const crossListed: Answers = { primaryHeadlineBrand: 'vd', secondaryHeadlineBrand: 'orl' };

async function openTabs(answers: Answers, buildProfile: BuildProfileId = 'my') {
  const wizard = await openDraft(answers, { buildProfile });
  wizard.show(activeBrandTabAtom, shouldRenderBrandTabAtom);
  const { primaryHeadlineBrand: own, secondaryHeadlineBrand: other } = answers;
  const isBrandTabVisible = Boolean(own && other && own !== other);
  await waitFor(() =>
    expect(wizard.store.get(activeBrandTabAtom)).toMatchObject({ isBrandTabVisible }),
  );
  return wizard;
}

test.each<[Answers, BuildProfileId, chosen: 'orl' | undefined, active: string, brands: string[]]>([
  [crossListed, 'my', undefined, 'vd', ['vd', 'orl']],
  [crossListed, 'my', 'orl', 'orl', ['vd', 'orl']],
  [{ ...crossListed, secondaryHeadlineBrand: null }, 'my', 'orl', 'vd', ['vd', 'orl']],
  [{ ...crossListed, secondaryHeadlineBrand: 'vd' }, 'my', 'orl', 'vd', ['vd', 'orl']],
  [crossListed, 'orl', undefined, 'orl', ['orl', 'vd']],
])('texts of %j, on %s with the tab %j: %s', async (answers, build, chosen, active, brands) => {
  const { store } = await openTabs(answers, build);
  store.set(descriptionBrandTabAtom, chosen);

  await waitFor(() =>
    expect(store.get(activeBrandTabAtom)).toMatchObject({
      activeBrand: active,
      orderedBrands: brands,
      isOwnBrandActive: active === brands[0],
      isCounterpartActive: active === brands[1],
    }),
  );
});

test('the tabs stay as they were when the step opened', async () => {
  const { container, store, id } = await openTabs({});
  store.set(shouldRenderBrandTabAtom);

  await container.get(ListingDao).upsertListing(id, (draft) => {
    Object.assign(draft, crossListed);
  });

  await waitFor(() => expect(store.get(isCrossListedAtom)).toBe(true));
  expect(store.get(shouldRenderBrandTabAtom)).toBe(false);
});

test.each<[BuildProfileId, isPrimary: boolean, locale: string, brand: string]>([
  ['sg', true, 'en', 'vd'],
  ['my', false, 'en', 'orl'],
  ['orl', true, 'en', 'orl'],
  ['orl', false, 'en', 'vd'],
  ['th', true, 'th', 'vd'],
  ['th', false, 'en', 'vd'],
])('on %s a text that is primary (%s) is in %s and for %s', async (...row) => {
  const [buildProfile, isPrimary, locale, brand] = row;
  const { container, id, draft } = await openDraft({}, { buildProfile });
  const text = 'Bright Flat by the Park';

  await lastValueFrom(container.get(SetHeadlineUseCase).execute({ id, headline: text, isPrimary }));
  await lastValueFrom(
    container.get(SetDescriptionUseCase).execute({ id, description: text, isPrimary }),
  );

  const side = isPrimary ? 'primary' : 'secondary';
  expect(await draft()).toMatchObject({
    [`${side}HeadlineText`]: text,
    [`${side}HeadlineLocale`]: locale,
    [`${side}HeadlineBrand`]: brand,
    [`${side}DescriptionText`]: text,
    [`${side}DescriptionLocale`]: locale,
    [`${side}DescriptionBrand`]: brand,
  });
});

test('the second headline is asked for as soon as it makes the listing stand on both portals', async () => {
  const { store, show } = await openTabs({ primaryHeadlineBrand: 'vd' });
  show(fields.setSecondaryHeadlineResultAtom, fields.validateSecondaryHeadlineResultAtom);

  fields.validateSecondaryHeadlineAction.next();
  await waitFor(() =>
    expect(store.get(fields.validateSecondaryHeadlineResultAtom)).toEqual(success()),
  );
  store.set(fields.setSecondaryHeadlineActionAtom, 'Flat');

  await waitFor(() =>
    expect(store.get(fields.validateSecondaryHeadlineResultAtom)).toEqual(
      failure(new Error('headline_minimum_character_error')),
    ),
  );
});

test('the message about the texts names the brands that they are for', async () => {
  const { store } = await openTabs(crossListed, 'orl');
  const tabs = store.get(activeBrandTabAtom);
  const translate = (key: string, values?: object) =>
    [key, ...Object.values(values ?? {})].join(' ');
  const messageOf = (
    isBrandTabVisible: boolean,
    ownHeadline: boolean,
    counterpartDescription: boolean,
  ) =>
    buildDescriptionErrorMessage(
      translate,
      resolveDescriptionErrorBrands(
        { ...tabs, isBrandTabVisible },
        { ownHeadline, ownDescription: false, counterpartHeadline: false, counterpartDescription },
      ),
    );

  expect(messageOf(true, true, true)).toBe('description_validation_error orlenta and vandelo');
  expect(messageOf(true, false, true)).toBe('description_validation_error vandelo');
  expect(messageOf(false, true, true)).toBe('missing_required_fields_description description');
});
