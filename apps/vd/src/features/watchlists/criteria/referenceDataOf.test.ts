import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { referenceDataOf } from './referenceDataOf';

async function openForm(locale: 'en' | 'th') {
  const store = await launchWithAgent();
  store.appState.locale = locale;
  const source = referenceDataOf(store);
  const [{ furnishing }] = await Promise.all([
    source.getListingReferenceData(),
    source.getEstates(),
  ]);
  return furnishing?.[0]?.description;
}

test('each launch asks once for the choices, which may be of another language by now', async () => {
  const english = await openForm('en');
  expect(english).toMatch(/[a-z]/i);
  expect(await openForm('th')).toMatch(/[ก-๙]/);
  expect(sandbox.requests).toHaveLength(2);

  sandbox.faults.order({ request: '/reference/', status: 500, times: 2 });
  expect(await openForm('en')).toMatch(/[ก-๙]/);
});
