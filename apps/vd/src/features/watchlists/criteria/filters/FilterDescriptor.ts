import type { CriterionId, CriterionValue } from '../CriteriaValues';

export type FieldType =
  | 'selection'
  | 'search'
  | 'type-selection'
  | 'distance-selection'
  | 'multi-input'
  | 'multi-chips'
  | 'multi-chips-single-select'
  | 'toggle'
  | 'expandable-multi-input'
  | 'expandable-multi-chips'
  | 'expandable-multi-chips-single-select'
  | 'expandable-radio'
  | 'expandable-multiline-text-input';

/** The two pairs of cards at the top of the form. */
export type CardId = 'pt_gt_residential' | 'pt_gt_commercial' | 'lt_rent' | 'lt_sale';

/** One field of the criteria form. */
export interface FilterDescriptor {
  type: FieldType;
  /** What it edits, the main criterion first. */
  attributeId: readonly (CriterionId | CardId)[];
  /** The rule that tells whether it shows. */
  conditionKey?: string;
  /** A feature that the agent must have. */
  featureToggle?: string;
  viewAttributes: {
    /** While no rule decides. */
    isShow?: boolean;
    /** The key of a text. */
    title?: string;
    /** The keys of the texts on two cards. */
    subtitle?: readonly string[];
    defaultValue?: CriterionValue;
    infoIcon?: boolean;
    showNewLabel?: boolean;
  };
}
