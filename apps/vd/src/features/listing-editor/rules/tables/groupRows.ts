import { readTable } from './readTable';

/** Which fields there are, in the order of the screen. */
export const groupRows = readTable(`
markets | group                           | fields
        | location_search                 | location
        | location_existing               | lc_v3_toggle_view location propertyType existingPostalCode
        | location_new                    | location propertyTypeGroup propertyType
sg      | location_new_public             | location propertyTypeGroup propertyType postalCode propertyName streetName district hdbEstate top
sg      | location_new_home               | location propertyTypeGroup propertyType postalCode propertyName streetName district top tenureResidential facilitiesResidential facilitiesResidentialMore
sg      | location_new_commercial         | location propertyTypeGroup propertyType postalCode propertyName streetName district top tenureCommercial
my th   | location_new_home               | location propertyTypeGroup propertyType propertyName streetName region district area postalCode tenureResidential
my th   | location_new_commercial         | location propertyTypeGroup propertyType propertyName streetName region district area postalCode tenureCommercial
        | unit_details_default            | lc_v3_toggle_view listing_type
        | unit_details_default_commercial | lc_v3_toggle_view listing_type_commercial
sg      | sale_public                     | listing_type price_group bedrooms bathrooms floor_area unit_number floorLevel furnishing facing sellerResidency sellerEthnic availability availableFrom unit_features livetour headline description
sg      | sale_home                       | listing_type price_group bedrooms bathrooms floor_area unit_number floorLevel furnishing facing maintenance availability availableFrom unit_features livetour headline description
sg      | sale_landed                     | listing_type price_group bedrooms bathrooms floor_area land_area_v1 furnishing facing availability availableFrom unit_features livetour headline description
sg      | sale_commercial                 | listing_type_commercial price_group floor_area unit_number airConditioning electricity floorLoading highCeiling ceilingHeight ramp availability availableFrom headline description
sg      | rent_public                     | listing_type price_group leaseTerm bedrooms bathrooms floor_area unit_number floorLevel furnishing availability availableFrom unit_features livetour line_before_diversity diversity_tag line_after_diversity headline description
sg      | rent_home                       | listing_type price_group leaseTerm bedrooms bathrooms floor_area unit_number floorLevel furnishing facing availability availableFrom unit_features livetour line_before_diversity diversity_tag line_after_diversity headline description
sg      | rent_landed                     | listing_type price_group leaseTerm bedrooms bathrooms floor_area land_area_v1 furnishing availability availableFrom unit_features livetour line_before_diversity diversity_tag line_after_diversity headline description
sg      | rent_commercial                 | listing_type_commercial price_group leaseTerm floor_area unit_number airConditioning electricity floorLoading highCeiling ceilingHeight ramp availability availableFrom headline description
my      | sale_home                       | listing_type price_group bedrooms bathrooms floor_area unit_number unitType floorLevel furnishing facing titleType bumiLot availability availableFrom unit_features headline description
my      | sale_landed                     | listing_type price_group bedrooms bathrooms floor_area land_area_v1 unitType furnishing facing titleType bumiLot availability availableFrom unit_features headline description
my      | sale_land                       | listing_type_commercial price_group land_area_v1 titleType bumiLot headline description
my      | sale_commercial                 | listing_type_commercial price_group floor_area unit_number unitType titleType bumiLot availability availableFrom headline description
my      | rent_home                       | listing_type price_group leaseTerm bedrooms bathrooms floor_area unit_number unitType floorLevel furnishing facing availability availableFrom unit_features line_before_diversity diversity_tag line_after_diversity headline description
my      | rent_landed                     | listing_type price_group leaseTerm bedrooms bathrooms floor_area land_area_v1 unitType furnishing availability availableFrom unit_features line_before_diversity diversity_tag line_after_diversity headline description
my      | rent_land                       | listing_type_commercial price_group leaseTerm land_area_v1 headline description
my      | rent_commercial                 | listing_type_commercial price_group leaseTerm floor_area unit_number unitType availability availableFrom headline description
sg my   | room                            | listing_type price_group leaseTerm bathrooms floor_area unit_number furnishing availability availableFrom unit_features line_before_diversity diversity_tag line_after_diversity headline description
th      | sale_home                       | listing_type price_group bedrooms bathrooms maidrooms floor_area floor floorLevel furnishing facing availability availableFrom unit_features livetour headline description
th      | sale_landed                     | listing_type price_group bedrooms bathrooms maidrooms dimensions floor_area land_area_v1 furnishing facing availability availableFrom unit_features livetour headline description
th      | sale_land                       | listing_type_commercial price_group land_area_v1 headline description
th      | sale_commercial                 | listing_type_commercial price_group dimensions floor_area floor availability availableFrom headline description
th      | rent_home                       | listing_type price_group leaseTerm bedrooms bathrooms maidrooms floor_area floor floorLevel furnishing facing availability availableFrom unit_features livetour line_before_diversity diversity_tag line_after_diversity headline description
th      | rent_landed                     | listing_type price_group leaseTerm bedrooms bathrooms maidrooms floor_area land_area_v1 furnishing availability availableFrom unit_features livetour line_before_diversity diversity_tag line_after_diversity headline description
th      | rent_land                       | listing_type_commercial price_group leaseTerm land_area_v1 headline description
th      | rent_commercial                 | listing_type_commercial price_group leaseTerm floor_area floor availability availableFrom headline description
        | media                           | photos floorplans videos virtualTours
`);
