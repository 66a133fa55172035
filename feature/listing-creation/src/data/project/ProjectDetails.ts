interface PlaceLevel {
  code?: string;
  name?: string;
}

export interface ProjectAddress {
  id: number;
  /** As a number it has lost its leading zeros: `postalCodeOf` puts them back. */
  postal_code?: string | number;
  street_no?: string;
  street_name?: string;
  country?: string;
  latitude?: number;
  longitude?: number;
  administrative_levels?: Partial<Record<'level1' | 'level2' | 'level3', PlaceLevel>>;
}

interface ProjectMedium {
  id: number | string;
  url?: string;
  [detail: string]: unknown;
}

/** A project as the project service describes it; any of it may be unknown. */
export interface ProjectDetails {
  name?: string;
  property_id?: number;
  tenure_code?: string;
  title_code?: { code?: number };
  land_title_type?: { code?: number };
  bumi_discount?: boolean | null;
  derived_info?: { total_floors?: number };
  developer?: { name?: string };
  developer_name?: string;
  completion_year?: number;
  addresses?: ProjectAddress[];
  media?: { photos?: ProjectMedium[]; siteplans?: ProjectMedium[] };
  unit_types?: { name?: string; media?: { floorplans?: ProjectMedium[] } }[];
}
