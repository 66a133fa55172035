import { BedOutline, BuildingOutline, HomeDoorHouseOutline } from '@tessel/icons';
import { Segment } from './Segment';

const homes = [
  { eventKey: 'apartment', label: 'Apartment', icon: BuildingOutline },
  { eventKey: 'house', label: 'House', icon: HomeDoorHouseOutline },
];

export const WithIcons = () => <Segment items={homes} activeKey="house" />;

const prices = [
  { eventKey: 1, label: 'Total' },
  { eventKey: 2, label: 'Per square foot' },
  { eventKey: 3, label: 'Per month', disabled: true },
];

export const WithCaption = () => <Segment label="Show prices" activeKey={1} items={prices} />;
export const DisabledSelected = () => <Segment activeKey={3} items={prices} />;

export const Icons = () => (
  <Segment
    activeKey="room"
    items={[...homes, { eventKey: 'room', icon: BedOutline }].map(({ eventKey, icon }) => ({
      eventKey,
      icon,
    }))}
  />
);
