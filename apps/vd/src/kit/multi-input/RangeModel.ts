import type { Bound } from '@vd/kit/range-values';
import type { Option } from '@vd/kit/selection-list';
import type { FormatMessage } from '@vd/shell/utilities/text';

/** The criteria that the ends of a range belong to. */
export interface RangeModel {
  getDefaultValue: (id: string) => unknown;
  updateValue: (value: string | undefined, id: string) => void;
  getValueSet: (request: {
    formatMessage: FormatMessage;
    id: string;
    propertyGroupType: string;
    listingType: string;
  }) => readonly Option[];
  registerError: (report: { listingType: string; id: string; error?: string }) => void;
}

export function boundOf(model: RangeModel, id: string): Bound {
  const value = model.getDefaultValue(id);
  return typeof value === 'string' || typeof value === 'number' ? value : undefined;
}
