/** The kinds of transaction, in the order of the profile, with the keys of their texts. */
export const TRANSACTION_KEYS = [
  { key: 'newSale', label: 'transaction_type_new_sale' },
  { key: 'resale', label: 'transaction_type_resale' },
  { key: 'roomRental', label: 'transaction_type_room_rentals' },
  { key: 'wholeRental', label: 'transaction_type_whole_rentals' },
] as const;

export const propertyTypes = [
  { key: 'condo', label: 'property_type_condo_plural', title: 'transaction_locations_condo' },
  { key: 'hdb', label: 'property_type_hdb_plural', title: 'transaction_locations_hdb' },
  { key: 'landed', label: 'property_type_landed_plural', title: 'transaction_locations_landed' },
] as const;

export const clientTypes = [
  { key: 'sellerCount', label: 'client_type_seller' },
  { key: 'buyerCount', label: 'client_type_buyer' },
  { key: 'landLordCount', label: 'client_type_landlord' },
  { key: 'tenantCount', label: 'client_type_tenant' },
] as const;
