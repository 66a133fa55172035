import { AddressParts } from './AddressParts';

export const ConfirmAddressCondo = () => (
  <AddressParts parts={['buildingNumber', 'floor', 'stack']} />
);
