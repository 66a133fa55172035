/*
 * Runs a report against the sandbox from the draft to the request body. It opens a listing with a
 * typed township, sees that an incomplete report is held back, then fills the gaps and reads what
 * was sent.
 */
import { sandbox } from '../../../data/testing/signIn';
import { listingAtom } from '../../../draft/listingAtoms';
import { openLocation } from '../testing/openLocation';
import { submitBuildingRequestAtom } from './issueAtoms';
import { issueFieldAtoms, openIssueActionAtom, sendIssueActionAtom } from './issueForm';

test('a report begins with the address of the draft, and goes out once nothing is missing', async () => {
  const { store, show, holds } = await openLocation('my', {
    postalCode: '50088',
    township: 'other',
    townshipText: 'Taman Bukit',
    projectType: 'unverified',
  });
  show(submitBuildingRequestAtom);
  await holds(listingAtom, expect.objectContaining({ postalCode: '50088' }));
  await holds(issueFieldAtoms.township, expect.objectContaining({ isAsked: true }));
  store.set(openIssueActionAtom);

  // The draft has no street, so nothing is sent and the street is marked. The township is not,
  // because its typed text was copied from the draft.
  expect(await store.set(sendIssueActionAtom)).toBeUndefined();
  expect(store.get(issueFieldAtoms.street).hasError).toBe(true);
  expect(store.get(issueFieldAtoms.township).hasError).toBe(false);

  for (const name of ['issueType', 'state', 'city', 'street'] as const) {
    // The space at the end checks the trimming: 'a street ' must arrive as 'a street'.
    store.set(issueFieldAtoms[name], `a ${name} `);
  }
  expect(await store.set(sendIssueActionAtom)).toMatchObject({ status: 'success' });
  const request = sandbox.requests.find(({ line }) => line.includes('building-request'));
  expect(JSON.parse(request?.body ?? '')).toMatchObject({
    street: 'a street',
    township: 'Taman Bukit',
    postalCode: '50088',
  });
});
