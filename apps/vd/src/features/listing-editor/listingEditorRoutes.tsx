import { lazyScreen } from '@core/navigation';
import { HeaderRightButton } from '@vd/kit/headers';
import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { modalPage, textParam } from '@vd/shell/navigation/screenOptions';
import {
  EDIT_LISTING,
  FLOORPLAN_GALLERY,
  MEDIA_CAPTION,
  MEDIA_GALLERY,
  TEXT_ENTRY,
} from './routes';

/** The screen puts its own button in the place of the disabled one. */
const textEntryNavigationOptions = ({ route, formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: textParam(route, 'headerTitle'),
  headerRight: () => (
    <HeaderRightButton
      disabled
      title={textParam(route, 'headerRightButtonTitle') || formatMessage({ id: 'common.save' })}
    />
  ),
});

export const listingEditorRoutes: FeatureRoutes = {
  root: {
    [FLOORPLAN_GALLERY]: { screen: NotBuiltScreen },
  },
  modals: {
    [EDIT_LISTING]: { screen: NotBuiltScreen },
    [TEXT_ENTRY]: {
      screen: lazyScreen(
        async () => (await import('@vd/features/profile/screens/TextEntryScreen')).TextEntryScreen,
      ),
      options: textEntryNavigationOptions,
    },
    [MEDIA_CAPTION]: { screen: NotBuiltScreen },
    [MEDIA_GALLERY]: { screen: NotBuiltScreen },
  },
};
