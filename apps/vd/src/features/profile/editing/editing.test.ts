import type { AppStore } from '@vd/domain/AppStore';
import type { ProfileData } from '@vd/domain/account/ProfileData';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { ClonedProfileManager } from './ClonedProfileManager';
import { EditProfileNetworkModule } from './EditProfileNetworkModule';
import { isProfileChanged } from './isProfileChanged';

let store: AppStore;
let copy: ClonedProfileManager;
const agentId = 1001;

beforeEach(async () => {
  store = await launchWithAgent();
  await store.profile.fetchProfile({ agentId });
  copy = new ClonedProfileManager(store.profile.profileData);
});

async function save(profile: ProfileData) {
  let outcome = 'unknown';
  await EditProfileNetworkModule.updateAgentProfile(
    profile,
    'en',
    () => {
      outcome = 'saved';
    },
    () => {
      outcome = 'failed';
    },
  );
  return outcome;
}

test('changes stay in the copy until they are saved, and come back from the service', async () => {
  const { profileData } = store.profile;
  expect(isProfileChanged(copy.profile, profileData)).toBe(false);
  copy.updateDescription('I find homes.');
  copy.updateStreet('9 Hill Street');
  copy.updateFax('61234567');
  copy.updateRegion('SEL');
  expect(isProfileChanged(copy.profile, profileData)).toBe(true);
  expect(profileData.webUser?.person?.contactInformation?.street1).toBe('5 Harbour Road');

  sandbox.faults.order({ request: 'PATCH .*/profile', status: 500 });
  expect(await save(copy.profile)).toBe('failed');
  expect(await save(copy.profile)).toBe('saved');
  await store.profile.fetchProfile({ agentId });
  expect(store.profile.profileData.description).toBe('I find homes.');
  expect(isProfileChanged(copy.profile, store.profile.profileData)).toBe(false);
});

test('a newer profile takes the changes over, and nothing else of the older one', () => {
  copy.updateJobTitle('Director');
  copy.updateCity('Ipoh');

  copy.carryOverTo({
    jobTitle: 'Trainee',
    website: 'https://new.example',
    webUser: { person: { contactInformation: { city: 'Kuching', street1: '1 New Road' } } },
  });

  expect(copy.profile).toEqual({
    jobTitle: 'Director',
    website: 'https://new.example',
    webUser: { person: { contactInformation: { city: 'Ipoh', street1: '1 New Road' } } },
  });
});

test('what the profile lacks is not sent, and ids are sent as text', async () => {
  await save({
    id: agentId,
    webUser: { person: { contactInformation: { region: { code: '' } } } },
  });
  expect(JSON.parse(sandbox.requests.at(-1)?.body ?? '')).toEqual({
    agent: {
      id: '1001',
      agency: {},
      webUser: { person: { contactInformation: { mobile: {} } } },
    },
  });
});

test('what the service knows nothing of is missing, and is not sent back as a text', async () => {
  const webUser = { id: 5, accountRule: { code: 'LITE' }, person: null };
  const body = { id: agentId, description: null, agency: { id: null, name: null }, webUser };
  sandbox.faults.order({ request: 'v3/agent', status: 200, body });
  await store.profile.fetchProfile({ agentId });
  const { profileData } = store.profile;
  expect(profileData).not.toHaveProperty('description');

  await save(profileData);
  expect(JSON.parse(sandbox.requests.at(-1)?.body ?? '').agent.agency).toEqual({});
});

test('a profile without contacts takes its first address', () => {
  const bare = new ClonedProfileManager({ id: agentId });
  bare.updateStreet('9 Hill Street', '#02-01');
  bare.updateCity();
  expect(bare.contact).toEqual({ street1: '9 Hill Street', street2: '#02-01', city: '' });
});
