import type { ListingCreationEntity } from '@core/local-database';
import type { ProjectAddress } from '../project/ProjectDetails';

/** The street and the point on the map at which an address of a project lies. */
export const streetOf = (address?: ProjectAddress) =>
  ({
    street: address?.street_name,
    streetName: address?.street_name,
    streetNumber: address?.street_no,
    country: address?.country,
    latitude: address?.latitude,
    longitude: address?.longitude,
  }) satisfies Partial<ListingCreationEntity>;
