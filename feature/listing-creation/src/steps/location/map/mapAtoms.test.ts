import type { ListingCreationEntity } from '@core/local-database';
import { projectDetailsAtom } from '../../../draft/projectAtoms';
import { openLocation } from '../testing/openLocation';
import { mapContainerUIAtom } from './mapAtoms';

type Answers = Partial<ListingCreationEntity>;
const ofDraft = { latitude: 3.1, longitude: 101.6 };
const ofProject = { latitude: expect.any(Number), longitude: expect.any(Number) };

test.each<[string, Answers, object]>([
  ['the draft', { postalCode: '50480', ...ofDraft }, ofDraft],
  ['its project without a postal code', { ...ofDraft, projectId: 3001 }, ofProject],
  ['its project without a place of its own', { postalCode: '50480', projectId: 3001 }, ofProject],
  ['nothing without a postal code or project', ofDraft, {}],
  ['nothing with half a place', { postalCode: '50480', latitude: 3.1 }, {}],
])('the map shows %s', async (_name, answers, place) => {
  const { holds } = await openLocation('my', answers);
  if (answers.projectId) await holds(projectDetailsAtom, expect.any(Object));
  await holds(mapContainerUIAtom, place);
});
