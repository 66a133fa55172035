import { screen } from '@testing-library/react-native';
import {
  CREATE_LISTING_V3_POP_UP_SCREEN,
  EDIT_LISTING,
  LISTING_CREATION,
} from '@vd/base/navigation/routes';
import {
  loadListings,
  navigator,
  openScreen,
  press,
  sandbox,
  sentTo,
} from '@vd/features/ad-products/testing/openScreen';
import { Text } from 'react-native';
import { CreateListingV3PopUpScreen } from './CreateListingV3PopUpScreen';

const screens = {
  [CREATE_LISTING_V3_POP_UP_SCREEN]: { screen: CreateListingV3PopUpScreen },
  [EDIT_LISTING]: { screen: () => <Text>Older editor</Text> },
  [LISTING_CREATION]: { screen: () => <Text>Newer editor</Text> },
};

async function open() {
  const { store } = await loadListings();
  store.features.data = { 'lcv3-native': true };
  store.profile.profileData = {};
  await openScreen(store, CREATE_LISTING_V3_POP_UP_SCREEN, {}, screens);
  return store;
}

test('an agent who takes to the newer way is changed over once the service knows', async () => {
  const store = await open();
  sandbox.faults.order({ request: 'PATCH', status: 500 });
  await press('Try it');
  expect(await screen.findByText(/unexpected error/)).toBeVisible();
  expect(store.profile.profileData.isListingV3FlowOpted).toBeUndefined();

  await press('Try it');
  expect(await screen.findByText('Newer editor')).toBeVisible();
  expect(store.profile.profileData.isListingV3FlowOpted).toBe(true);
  expect(sentTo('/agent/').at(-1)).toMatchObject({ isListingV3FlowOpted: true });
  navigator.goBack();
  expect(await screen.findByText('Your listings')).toBeVisible();
});

test('an agent who does not goes on as ever', async () => {
  const store = await open();
  await press('Not now');
  expect(await screen.findByText('Older editor')).toBeVisible();
  expect(store.profile.profileData.isListingV3FlowOpted).toBeUndefined();
});
