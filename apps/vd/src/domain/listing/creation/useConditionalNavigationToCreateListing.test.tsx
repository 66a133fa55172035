import { permissions } from '@platform/permissions';
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { editListingsV3 } from '@vd/base/endpoints/urls';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { Platform } from 'react-native';
import { useConditionalNavigationToCreateListing } from './useConditionalNavigationToCreateListing';

type Navigation = ReturnType<typeof useConditionalNavigationToCreateListing>;

const editor = editListingsV3('en');
const withoutExtras = {
  unifiedAdProductAppEnabled: false,
  nkvPackageAppEnabled: false,
  autoFillWithAiV2Enabled: false,
};
const native = { 'lcv3-native': true };

/** Where the agent is led: the route, and what it is told. */
function follow(flags: object, isOpted: boolean, go: (navigation: Navigation) => void) {
  const store = new AppStore();
  store.features.data = { ...flags };
  store.profile.profileData = { isListingV3FlowOpted: isOpted };
  const visits: unknown[] = [];
  const navigation = {
    navigate: (...route: unknown[]) => visits.push(route),
    dispatch: ({ type, payload }: { type: string; payload: { name: string; params: object } }) =>
      visits.push([`${type} ${payload.name}`, payload.params]),
  } as unknown as NavigationProp<ParamListBase>;
  const { result } = renderHook(useConditionalNavigationToCreateListing, {
    wrapper: ({ children }) => (
      <StoreProvider value={store}>
        <NavigationContext value={navigation}>{children}</NavigationContext>
      </StoreProvider>
    ),
  });
  go(result.current);
  return visits;
}

test.each<[object, boolean, string, object]>([
  [{}, false, 'EditListing', {}],
  [{ 'listing-creation-v3': true }, false, 'CreateListingV3PopUpScreen', {}],
  [{ 'listing-creation-v3': true }, true, 'PUSH ModalWebView', { uri: editor }],
  [{ 'lcv3-full-rollout': true }, false, 'PUSH ModalWebView', { uri: editor }],
  [{ 'lcv3-full-rollout': true, ...native }, false, 'ListingCreation', withoutExtras],
])('with %j and the wish %s a new listing begins in %s', (flags, isOpted, route, params) => {
  const visits = follow(flags, isOpted, (navigation) => navigation.navigateToCreateListing());

  expect(visits).toEqual([[route, expect.objectContaining(params)]]);
});

test.each<[object, Parameters<Navigation['navigateToCreateListingV3']>[0], string, object]>([
  [{}, { id: 7, listingStatus: 'DRAFT' }, 'PUSH ModalWebView', { uri: `${editor}/7#gallery` }],
  [{}, { id: 7, listingStatus: 'ACT' }, 'PUSH ModalWebView', { uri: `${editor}/7#unit-details` }],
  [
    {},
    { id: 7, headerTitle: 'Edit', replaceCurrentStack: true },
    'REPLACE ModalWebView',
    { uri: `${editor}/7`, headerTitle: 'Edit' },
  ],
  [
    native,
    { id: 7, listingStatus: 'DRAFT', step: 'Preview' },
    'ListingCreation',
    { screen: 'Gallery' },
  ],
  [
    native,
    { id: 7, listingStatus: 'ACT', step: 'Preview' },
    'ListingCreation',
    { screen: 'Preview' },
  ],
  [native, { id: 7 }, 'ListingCreation', { id: 7, screen: 'Details' }],
])('with %j the listing %j is edited in %s', (flags, listing, route, params) => {
  const visits = follow(flags, false, (navigation) =>
    navigation.navigateToCreateListingV3(listing),
  );

  expect(visits).toEqual([[route, expect.objectContaining(params)]]);
});

test.each([
  ['android', {}, 1],
  ['android', native, 0],
  ['ios', {}, 0],
] as const)(
  'on %s, with %j, the camera is asked for where a web page needs it',
  (os, flags, times) => {
    jest.replaceProperty(Platform, 'OS', os);
    const ask = jest
      .spyOn(permissions, 'request')
      .mockClear()
      .mockRejectedValue(new Error('refused'));

    const visits = follow(flags, false, (navigation) => navigation.navigateToCreateListingV3());

    expect(ask).toHaveBeenCalledTimes(times);
    expect(visits).toHaveLength(1);
    jest.restoreAllMocks();
  },
);
