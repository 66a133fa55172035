import type { ComponentType } from 'react';
import { Screen } from '../../base/Screen';
import { nextActionAtom, nextActionResultAtom } from '../../draft/checks/listingTypeChecks';
import { StepFrame } from '../../kit/frame/StepFrame';
import * as fields from './fields';

const ViewType = {
  CategoryType: 'CategoryType',
  ListingType: 'ListingType',
  Auction: 'Auction',
  RentalType: 'RentalType',
  Availability: 'Availability',
  LeaseTerm: 'LeaseTerm',
  Cobroke: 'Cobroke',
  ReferenceNumber: 'ReferenceNumber',
  ContactInformation: 'ContactInformation',
} as const;
type ViewType = (typeof ViewType)[keyof typeof ViewType];

const VIEWS = Object.values(ViewType);

const views: Record<ViewType, ComponentType> = { ...fields, ListingType: fields.ListingTypeGroup };

function renderViewItem({ item }: { item: ViewType }) {
  const View = views[item];
  return <View />;
}

/** The first step: what is offered, to whom, and by whom. */
export const ListingType = () => (
  <StepFrame
    screen={Screen.ListingType}
    views={VIEWS}
    renderViewItem={renderViewItem}
    next={[nextActionAtom, nextActionResultAtom]}
    to={Screen.Location}
  />
);
