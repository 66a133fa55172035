import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  EDIT_LISTING,
  FLOORPLAN_GALLERY,
  MEDIA_CAPTION,
  MEDIA_GALLERY,
  TEXT_ENTRY,
} from './routes';

export const listingEditorRoutes: FeatureRoutes = {
  root: {
    [FLOORPLAN_GALLERY]: { screen: NotBuiltScreen },
  },
  modals: {
    [EDIT_LISTING]: { screen: NotBuiltScreen },
    [TEXT_ENTRY]: { screen: NotBuiltScreen },
    [MEDIA_CAPTION]: { screen: NotBuiltScreen },
    [MEDIA_GALLERY]: { screen: NotBuiltScreen },
  },
};
