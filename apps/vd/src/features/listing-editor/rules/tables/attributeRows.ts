import { readTable } from './readTable';

/** What steers a field, or tells its control something. The last columns say what holds, or not. */
export const attributeRows = readTable(`
markets | attribute           | kind                | path                         | value      | if so         | if not         | in Thai
        | new_listing         | Empty               | $.id                         |            |               | Editable false |
        | own_property        | Empty               | $.property.id                |            | Editable true | Editable false |
        | project_addresses   | ListingLocations    |                              | true       |               |                |
        | unknown_place       | IsValidPostalCode   |                              |            | Hidden true   | Hidden false   |
        | with_options        | NotEqualsAndNoData  | $.location.districtCode      |            | Hidden true   | Hidden false   |
        | priced_only         | Equals              | $.price.type.code            | POA        | Hidden true   | Hidden false   |
        | high_ceiling_only   | ShowHighCeiling     | $.propertyUnit.isHighCeiling |            | Hidden false  | Hidden true    |
        | later_only          | DateBeforeReadyMove | $.dates.available.date       |            | Hidden true   | Hidden false   |
        | optional            | Optional            |                              |            |               |                |
        | required_mark       | ShowRequired        |                              | *          |               |                |
        | dash                | Separator           |                              | -          |               |                |
        | times               | Separator           |                              | ×          |               |                |
        | only_digits         | OnlyInteger         |                              |            |               |                |
        | whole_number        | Integer             |                              |            |               |                |
sg      | currency            | PriceField          |                              | S$ {0}     |               |                |
my      | currency            | PriceField          |                              | RM {0}     |               |                |
th      | currency            | PriceField          |                              | ฿ {0}      |               |                |
sg my   | size_unit           | FloorSizeField      |                              | {0} sqft   |               |                |
sg my   | land_unit           | LandSizeField       |                              | {0} sqft   |               |                |
th      | size_unit           | FloorSizeField      |                              | {0} sqm    |               |                | {0} ตร.ม.
th      | land_unit           | LandSizeField       |                              | {0} sq wah |               |                | {0} ตร.ว.
sg      | monthly_fee         | MaintenanceFee      |                              | S$ {0}     |               |                |
        | headline_counter    | Counter             |                              | 70         |               |                |
        | description_counter | Counter             |                              | 2000       |               |                |
`);
