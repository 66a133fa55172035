import { Screen } from '../../base/Screen';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  progressPanelVisibilityAtom,
} from '../../draft/flowAtoms';
import { InWizard, Phone, specimenStore as store } from '../../kit/frame/testing/specimenWizard';
import { ProgressItem, ProgressPanel } from './ProgressPanel';

store.set(currentScreenAtom, Screen.Details);
store.set(getSetVisitedScreenAtom, [Screen.ListingType, Screen.Location, Screen.Details], false);
store.set(progressPanelVisibilityAtom, true);

export const Opened = () => (
  <Phone>
    <ProgressPanel />
  </Phone>
);

export const States = () => (
  <InWizard>
    <ProgressItem
      item={{ screen: Screen.ListingType, title: 'listing_type', validationResult: false }}
    />
    <ProgressItem item={{ screen: Screen.Location, title: 'location', validationResult: true }} />
    <ProgressItem
      item={{ screen: Screen.Details, title: 'unit_details', validationResult: false }}
    />
    <ProgressItem item={{ screen: Screen.Price, title: 'price', validationResult: true }} />
  </InWizard>
);
