import { AddressParts } from './AddressParts';

/** The floors of flats are known as ranges alone. */
export const ConfirmAddressHdb = () => (
  <AddressParts parts={['buildingNumber', 'flatTypeName', 'storey']} />
);
