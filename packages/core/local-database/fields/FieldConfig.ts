import type { FieldName } from './FieldName';

/** For each field named: the values that count. An empty list stands for any value. */
type FieldValues = { readonly [Field in FieldName]?: readonly (string | boolean)[] };

export interface FieldRules {
  /** The field applies only while all of these hold. */
  readonly dependencyMap?: FieldValues;
  /** The field does not apply while one of these holds. */
  readonly excludedFromMap?: FieldValues;
  /** The field cannot be changed while one of these holds. */
  readonly readOnlyMap?: FieldValues;
}

export interface FieldConfig extends FieldRules {
  readonly id: FieldName;
}

/** The fields of a market in the order in which the agent meets them, each with its rules. */
export type FieldTable = { readonly [Field in FieldName]?: FieldRules };

export interface Market {
  /** Where a brand's web site shows a listing before it is posted. */
  readonly previewUrl: string;
  readonly fieldsConfig: readonly FieldConfig[];
}
