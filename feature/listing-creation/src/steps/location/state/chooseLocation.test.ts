/*
 * Exercises what happens to a stored draft when the agent takes a found project, types a name
 * instead, or enters a postal code. Each test opens a draft for one country with openLocation,
 * runs an action through the store and reads the result back with draft(). Projects come from the
 * sandbox's world, or from a response ordered for the project request when a test needs special
 * addresses or a failure.
 */
import { failure } from '@core/result';
import { waitFor } from '@testing-library/react-native';
import { projectsOf } from '../../../../../../sandbox/data/places';
import { sandbox } from '../../../data/testing/signIn';
import { listingAtom } from '../../../draft/listingAtoms';
import { projectDetailsAtom } from '../../../draft/projectAtoms';
import { mapContainerUIAtom } from '../map/mapAtoms';
import { openLocation } from '../testing/openLocation';
import * as choice from './chooseLocation';
import {
  postalCodeOptionsAtom,
  setPostalCodeActionAtom,
  setPostalCodeResultAtom,
} from './postalCode';
import {
  propertySubTypeUIAtom,
  setPropertySubTypeResultAtom,
  setPropertySubTypeSubject,
  setPropertyTypeResultAtom,
  subTypeOptionsAtom,
} from './propertyKind';

// The draft starts as 'L', so the expected 'N' and 'CONDO' can only come from the display type.
// The action passes that name on after the project is stored and does not await it, hence the
// waitFor.
test('a project brings the kind of property that the search has named', async () => {
  const { store, draft, show, holds } = await openLocation('my', { propertyType: 'L' });
  show(setPropertyTypeResultAtom, setPropertySubTypeResultAtom);
  await holds(subTypeOptionsAtom, expect.arrayContaining([expect.any(Object)]));
  const [project] = projectsOf(sandbox.world);
  if (!project) throw new Error('no projects');
  const found = { ...placeOf(project), displayType: 'Condominium' };
  await store.set(choice.chooseProjectActionAtom, found);
  const kind = { propertyType: 'N', propertySubType: 'CONDO' };
  await waitFor(async () => expect(await draft()).toMatchObject(kind));

  // The project id is the same and the draft now has a sub type, so the action does not pass the
  // unknown name on and the kind stays as it was.
  await store.set(choice.chooseProjectActionAtom, { ...found, displayType: 'Something new' });
  expect(await draft()).toMatchObject(kind);
});

// In the first case the draft has no project and already a sub type, so the display type is not
// passed on at all. In the second, project 1 gives way to another one, which does pass it on, and
// the posted kind must still hold.
test.each([
  ['what the agent has chosen', { propertySubType: 'SRES' }],
  [
    'what a past listing was posted as',
    { projectId: 1, statusCode: 'EXP', propertySubType: 'SRES' },
  ],
])('%s stays when a project is found', async (_, answers) => {
  const wizard = await openLocation('my', { propertyType: 'N', ...answers });
  const change = jest.fn();
  setPropertySubTypeSubject.subscribe(change);
  await wizard.holds(propertySubTypeUIAtom, expect.objectContaining({ code: 'SRES' }));
  const [project] = projectsOf(sandbox.world);
  if (!project) throw new Error('no projects');
  const found = { ...placeOf(project), displayType: 'Condominium' };
  await wizard.store.set(choice.chooseProjectActionAtom, found);
  expect(await wizard.draft()).toMatchObject({ projectId: project.id });
  expect(change).not.toHaveBeenCalled();
});

/**
 * Carries no display type, so a test that is about the kind of property adds one itself.
 */
const placeOf = ({ id, name }: { id: number; name: string }) => ({ id, displayText: { en: name } });

// The draft starts with answers that a project must overwrite, such as the postal code, and with
// ones it must empty, such as the plus code and the facilities.
test('a project brings its place along, and another one takes all of it away', async () => {
  const wizard = await openLocation('my', {
    postalCode: '99999',
    googleMapsPlusCode: '6PH57VP3+PR',
    projectLocationId: 1,
    titleType: 'I',
    propertyFacilities: 'SAUNA',
  });
  // The actions read the current project id from listingAtom, and that id decides whether a typed
  // name clears the place first.
  const { store, draft, show, holds } = wizard;
  show(listingAtom, setPostalCodeResultAtom);
  const projects = projectsOf(sandbox.world);
  const first = projects.find(({ isBumiLot }) => isBumiLot);
  const second = projects.find(({ isBumiLot }) => !isBumiLot);
  if (!first || !second) throw new Error('no projects');

  await store.set(choice.chooseProjectActionAtom, placeOf(first));

  // The title type is 'I' before and after this choice. That a project sets it shows further down,
  // where the second one turns it into 'S'.
  expect(await draft()).toMatchObject({
    projectId: first.id,
    projectIsVerified: true,
    projectType: 'verified',
    projectName: first.name,
    propertyName: first.name,
    locationText: first.name,
    projectLocationId: first.id,
    postalCode: first.postalCode,
    latitude: first.lat,
    googleMapsPlusCode: null,
    titleType: 'I',
    bumiLot: 'true',
    propertyFacilities: null,
  });
  // The project's own postal code is what the agent can now pick from.
  const options = [expect.objectContaining({ value: first.postalCode })];
  await holds(postalCodeOptionsAtom, options);

  await store.set(choice.chooseProjectActionAtom, placeOf(second));
  expect(await draft()).toMatchObject({
    projectId: second.id,
    postalCode: second.postalCode,
    titleType: 'S',
    bumiLot: 'false',
  });

  // A project id is stored at this point, so the location fields are cleared before the name is
  // written to its three fields. That is why the postal code and the state end as null.
  await store.set(choice.enterManuallyActionAtom, 'Menara Kita');
  expect(await draft()).toMatchObject({
    projectId: null,
    projectIsVerified: false,
    projectType: 'unverified',
    projectName: 'Menara Kita',
    propertyName: 'Menara Kita',
    locationText: 'Menara Kita',
    postalCode: null,
    state: null,
  });
});

// No project id is stored here, so typing a name skips the clearing and 'johor' survives the
// change from 'Kta' to 'Kita'.
test('a typed name can be mended without losing the rest', async () => {
  const { store, draft, holds } = await openLocation('my', { state: 'johor', propertyName: 'Kta' });
  await holds(listingAtom, expect.objectContaining({ state: 'johor' }));
  await store.set(choice.enterManuallyActionAtom, 'Kita');
  expect(await draft()).toMatchObject({ state: 'johor', propertyName: 'Kita' });
});

// Both ways of not getting the details are covered: a request that fails, and a choice that is
// cancelled before its answer arrives. The writes start only after a successful load, so the draft
// stays untouched either way.
test('a project that does not load changes nothing', async () => {
  const { store, draft } = await openLocation('my', { propertyName: 'Kita' });
  sandbox.faults.order({ request: 'GET /siteware/v1/project', drop: true });

  const outcome = await store.set(choice.chooseProjectActionAtom, placeOf({ id: 3001, name: 'A' }));

  expect(outcome).toEqual(failure(expect.any(Error)));
  expect(await draft()).toMatchObject({ propertyName: 'Kita', projectId: null });

  // The choice is deliberately not awaited, so that the cancel reaches it while it is loading. It
  // then resolves to undefined, not to a failure.
  const left = store.set(choice.chooseProjectActionAtom, placeOf({ id: 3001, name: 'A' }));
  store.set(choice.cancelChoiceActionAtom);
  expect(await left).toBeUndefined();
  expect(await draft()).toMatchObject({ propertyName: 'Kita', projectId: null });
});

// The address has a street but no code. The missing code is written all the same, otherwise
// '520101' would stay beside a street it does not belong to.
test('a project without a postal code brings none along', async () => {
  const { store, draft } = await openLocation('sg', { postalCode: '520101' });
  const body = { name: 'Simei Green', addresses: [{ id: 73, street_name: 'Simei Road' }] };
  sandbox.faults.order({ request: 'GET /siteware/v1/project', status: 200, body });
  await store.set(choice.chooseProjectActionAtom, placeOf({ id: 3001, name: 'Simei Green' }));
  expect(await draft()).toMatchObject({ street: 'Simei Road', postalCode: null });
});

// The cancel comes from a listener as soon as the project's name appears in the draft, while the
// id and the verified mark are among the last writes. They must still arrive, because a sequence
// of writes that has begun does not stop when its caller leaves.
test('a project that is already being taken over is taken over whole', async () => {
  const { store, draft } = await openLocation('my', { propertyName: 'Kita' });
  const [project] = projectsOf(sandbox.world);
  if (!project) throw new Error('no projects');
  store.sub(listingAtom, () => {
    const isBegun = store.get(listingAtom)?.propertyName === project.name;
    if (isBegun) store.set(choice.cancelChoiceActionAtom);
  });

  // This may resolve at the cancel, before the remaining writes are done, so the outcome is waited
  // for.
  await store.set(choice.chooseProjectActionAtom, placeOf(project));

  const whole = { projectId: project.id, projectIsVerified: true };
  await waitFor(async () => expect(await draft()).toMatchObject(whole));
});

// Address 72 has its code as the number 79903, which stands for '079903'. Address 73 has no code,
// so it must not be taken as the match for an empty input.
test('a postal code of the project stands for one of its addresses, also when it came without its zero', async () => {
  const addresses = [
    {
      id: 71,
      postal_code: '520101',
      street_name: 'Simei Street 1',
      latitude: 1.34,
      longitude: 103.95,
    },
    {
      id: 72,
      postal_code: 79903,
      street_name: 'Simei Street 4',
      latitude: 1.35,
      longitude: 103.96,
    },
    { id: 73, street_name: 'Simei Road' },
  ];
  // The draft begins at address 71, so a move to 72 is visible in the location id, the street and
  // the coordinates.
  const { store, draft, show, holds } = await openLocation('sg', {
    projectId: 3001,
    projectLocationId: 71,
    street: 'Simei Street 1',
    latitude: 1.34,
    longitude: 103.95,
  });
  // The details have to be loaded before a code is typed, since the addresses to compare it with
  // come from them.
  const body = { name: 'Simei Green', addresses };
  sandbox.faults.order({ request: 'GET /siteware/v1/project', status: 200, body });
  show(setPostalCodeResultAtom);
  await holds(projectDetailsAtom, expect.any(Object));

  // With a leading space the text is stored as typed but matches no address, so the location id
  // remains 71.
  store.set(setPostalCodeActionAtom, ' 079903');
  await waitFor(async () => expect((await draft()).postalCode).toBe(' 079903'));
  expect((await draft()).projectLocationId).toBe(71);

  store.set(setPostalCodeActionAtom, '079903');
  await waitFor(async () => expect((await draft()).projectLocationId).toBe(72));
  expect(await draft()).toMatchObject({ street: 'Simei Street 4', latitude: 1.35 });
  await holds(mapContainerUIAtom, { latitude: 1.35, longitude: 103.96 });

  // Emptying the code stores '' and leaves the last matched address, 72, in place.
  store.set(setPostalCodeActionAtom, '');
  await waitFor(async () => expect((await draft()).postalCode).toBe(''));
  expect((await draft()).projectLocationId).toBe(72);
});
