/** What the steps show now: one flag for each field or group, such as `isStreetVisible`. */
export type FieldsVisibility = { readonly [Flag in `is${string}Visible`]?: boolean };
