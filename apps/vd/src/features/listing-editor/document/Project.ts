export interface ProjectAddress {
  external_id?: number | string | null;
  postal_code?: string;
  street_no?: string;
  /** May hold a text for each language. */
  street_name?: string;
  estate_code?: string;
  latitude?: number;
  longitude?: number;
}

/** A building or estate, as the project service describes it. */
export interface Project {
  property_id?: number;
  name?: string;
  tenure?: { code?: string };
  developer?: { name?: string };
  addresses?: ProjectAddress[];
  unit_types?: {
    property_type?: {
      property_sub_group?: { code?: string; name?: string };
      property_type?: { code?: string };
    };
  }[];
}
