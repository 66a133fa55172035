import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { EDIT_LISTING, MAIN } from '@vd/base/navigation/routes';
import { listingIn, openEditor } from '../testing/openEditor';
import { openListings } from './openOverTabs';

test('an agent who has gone on to another screen stays there, and the editor beneath closes', async () => {
  const { getState } = await openEditor({ listing: listingIn('DRAFT') });
  const names = () => getState()?.routes[0]?.state?.routes.map(({ name }) => name);
  await waitFor(() => expect(names()).toEqual([MAIN, EDIT_LISTING]));
  act(() => NavigationService.getNavigatorRef()?.dispatch(StackActions.push(MAIN)));
  expect(names()).toEqual([MAIN, EDIT_LISTING, MAIN]);

  act(openListings);
  expect(names()).toEqual([MAIN, MAIN]);
  act(openListings);
  expect(names()).toEqual([MAIN, MAIN]);
});
