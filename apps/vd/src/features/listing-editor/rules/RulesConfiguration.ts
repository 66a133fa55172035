import type { SupportedLocale } from '@vd/base/constants/markets';
import type {
  FieldType,
  FieldTypes,
  ReferenceDataCodeType,
  TypeOfAttributes,
} from '../editorEnums';
import type { Condition } from '../validation/Condition';

/** What happens to fields when a condition holds, or does not. */
export interface RuleAction {
  type?: FieldType;
  value?: unknown;
  /** The fields concerned; "self" is the one that the rule belongs to. */
  fields?: string[];
  errorMessage?: Partial<Record<SupportedLocale, string>> & { type?: 'price' };
}

export interface AttributeEntry {
  /** A path into the listing. */
  field?: string;
  is?: TypeOfAttributes;
  value?: unknown;
  onAction?: RuleAction;
  onSuccess?: RuleAction;
}

export interface ValidationEntry {
  field?: string;
  is?: Condition;
  /** Read in the absence of `is`. */
  should?: Condition;
  value?: unknown;
  onAction?: RuleAction;
  onSuccess?: RuleAction;
}

export interface FieldEntry {
  name?: string;
  type?: FieldTypes;
  label?: string;
  placeHolderText?: string;
  infoText?: string;
  footerInfoText?: string;
  subTitle?: string;
  customDescription?: string;
  defaultValue?: unknown;
  serializer?: { name: string; field?: string };
  /** Tags of the validations, in the order in which they run. */
  validations?: string[];
  attributes?: string[];
  formatter?: string;
  referenceDataCode?: string;
  referenceDataCodeType?: ReferenceDataCodeType;
  referenceDataParentCode?: string;
  children?: FieldEntry[];
}

type FieldGroups = Partial<Record<string, string>>;

/** Which fields a listing has, and how each of them is shown, read, written and checked. */
export interface RulesConfiguration {
  fieldsMap: Partial<Record<string, FieldEntry>>;
  validationMap: Partial<Record<string, ValidationEntry>>;
  attributesMap: Partial<Record<string, AttributeEntry>>;
  /** Tags of fields in the order of the screen, by the name of the group. */
  fieldGroupMap: Partial<Record<string, string[]>>;
  location_fields: {
    default: string;
    /** By type of property. */
    existing_property: FieldGroups;
    new_property: FieldGroups & { default: string };
  };
  /** By type of listing, then by type of property. */
  unit_details_fields: Partial<Record<string, FieldGroups>>;
}
