import { Screen } from '../../base/Screen';
import {
  detailsEventTrackingAtom,
  nextActionAtom,
  nextActionResultAtom,
} from '../../draft/details/detailsStep';
import { StepFrame } from '../../kit/frame/StepFrame';
import * as sections from './sections';

const parts = { ...sections };
type DetailsSection = keyof typeof parts;

const views: readonly DetailsSection[] = [
  'Rooms',
  'Size',
  'FloorDetails',
  'SellerInfo',
  'TenancyRules',
  'TenantEligibility',
  'Parking',
  'Furnishing',
  'Condition',
  'BuildingDetails',
  'PropertyUse',
  'Electricity',
  'Lift',
  'UnitFeatures',
  'AirCon',
];

function renderViewItem({ item }: { item: DetailsSection }) {
  const Section = parts[item];
  return <Section />;
}

/** The step that describes the unit. */
export const Details = () => (
  <StepFrame
    screen={Screen.Details}
    views={views}
    renderViewItem={renderViewItem}
    next={[nextActionAtom, nextActionResultAtom]}
    back={Screen.Location}
    to={Screen.Price}
    eventAtom={detailsEventTrackingAtom}
  />
);
