import type { BuildProfileId } from '@core/env';
import { initializeI18n, registerNamespace } from '@core/i18n';
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { openDraft } from '../../../draft/testing/openDraft';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import * as kind from './propertyKind';

type Answers = Partial<ListingCreationEntity>;

const references: [string, string, string, string?][] = [
  ['propertyTypes', 'N', 'Condominium', 'R'],
  ['propertyTypes', 'L', 'House', 'R'],
  ['propertyTypes', 'D', 'Land', 'R'],
  ['propertyTypes', 'Y2', '2 years', 'R'],
  ['propertyTypes', 'Y3', '3 years', 'R'],
  ['propertyTypes', 'Y5', '5 years', 'R'],
  ['propertyTypes', 'O5', 'Office', 'C'],
  ['propertySubtypes', 'CONDO', 'Condominium', 'N'],
  ['propertySubtypes', 'RLAND', 'Residential Land', 'D'],
  ['propertySubtypes', 'BLAND', 'Bungalow Land', 'D'],
];

async function open(answers: Answers, buildProfile: BuildProfileId = 'my') {
  const wizard = await openDraft(answers, { buildProfile, references });
  const atoms = [kind.propertyTypeUIAtom, kind.propertySubTypeUIAtom];
  wizard.show(...atoms, kind.setPropertyTypeResultAtom, kind.setPropertySubTypeResultAtom);
  await waitFor(() => expect(wizard.store.get(kind.propertyTypeUIAtom).options).not.toEqual([]));
  return wizard;
}

beforeAll(async () => {
  const texts = new ListingCreationTranslation();
  await initializeI18n('en-SG');
  await registerNamespace(texts.namespace(), texts.resource());
});

const typed: Answers = { projectCategoryTypeCode: 'R', projectType: 'unverified' };
const room: Answers = { ...typed, listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM' };
const years = ['2 years', '3 years or more'];

test.each<[string, Answers, BuildProfileId, types: string[], land: string[]]>([
  ['a known project', { ...room, projectType: 'verified' }, 'my', allTypes(), allLand()],
  ['a typed name', typed, 'my', ['House', 'Land', ...years], allLand()],
  ['a room', room, 'th', ['Land', ...years], ['Residential Land']],
  ['a room in Singapore', room, 'sg', allTypes(), allLand()],
  ['an office', { ...room, projectCategoryTypeCode: 'C' }, 'my', ['Office'], ['Residential Land']],
])('%s', async (_name, answers, profile, types, land) => {
  const { store } = await open({ ...answers, propertyType: 'D' }, profile);
  const described = (options: { description: string }[]) => options.map((it) => it.description);
  expect(described(store.get(kind.propertyTypeUIAtom).options)).toEqual(types);
  expect(described(store.get(kind.propertySubTypeUIAtom).options)).toEqual(land);
});

function allTypes() {
  return ['Condominium', 'House', 'Land', ...years];
}
function allLand() {
  return ['Residential Land', 'Bungalow Land'];
}

test('a sub-type is stored with its name, and outlasts its type until another one is picked', async () => {
  const { store, draft } = await open({
    projectCategoryTypeCode: 'R',
    propertyType: 'N',
    unitDetailsPropertyUse: 'ASMB',
  });
  store.set(kind.setPropertySubTypeActionAtom, 'CONDO');
  await waitFor(async () =>
    expect(await draft()).toMatchObject({
      propertySubType: 'CONDO',
      projectPropertySubTypeText: 'Condominium',
      unitDetailsPropertyUse: null,
    }),
  );

  const shown = () => store.get(kind.propertySubTypeUIAtom);
  store.set(kind.setPropertyTypeActionAtom, 'D');
  await waitFor(() => expect(shown().options).toHaveLength(2));
  expect(shown()).toMatchObject({ code: 'CONDO', displayValue: 'Condominium' });

  store.set(kind.setPropertyTypeActionAtom, 'L');
  await waitFor(() => expect(shown()).toMatchObject({ options: [], code: '', displayValue: '' }));
});
