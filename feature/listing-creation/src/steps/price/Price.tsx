import { Screen } from '../../base/Screen';
import { nextActionAtom, nextActionResultAtom } from '../../draft/checks/priceChecks';
import { StepFrame } from '../../kit/frame/StepFrame';
import { PriceInsights } from './insights/PriceInsights';
import * as fields from './priceFields';
import { priceEventTrackingAtom } from './state/priceEventTrackingAtom';

const parts = { ...fields, PriceInsights };
type ViewType = keyof typeof parts;

const VIEWS: readonly ViewType[] = [
  'PriceType',
  'SaleRentPrice',
  'UnitNumber',
  'MaintenanceFee',
  'PricePerArea',
  'PriceInsights',
];

function renderViewItem({ item }: { item: ViewType }) {
  const View = parts[item];
  return <View />;
}

/** The step that says what the unit costs. */
export const Price = () => (
  <StepFrame
    screen={Screen.Price}
    views={VIEWS}
    renderViewItem={renderViewItem}
    next={[nextActionAtom, nextActionResultAtom]}
    back={Screen.Details}
    to={Screen.Description}
    eventAtom={priceEventTrackingAtom}
  />
);
