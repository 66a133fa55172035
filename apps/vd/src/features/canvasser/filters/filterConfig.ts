import type { CanvasserFilterValues } from '../store/CanvasserFilterValues';
import document from './canvasserFilters.json';

/** The two ranges are one criterion each for the agent, and two for the service. */
export type FilterId = keyof CanvasserFilterValues | 'valuationRange' | 'sizeRange';

export interface CanvasserFilterDefinition {
  id: FilterId;
  /** The key of its name. */
  title: string;
  control: 'chips' | 'place' | 'range';
  /** Shown when the agent asks for more. */
  isAdvanced?: boolean;
  isExpanded?: boolean;
  /** An empty one asks for nothing. */
  options?: readonly string[];
  /** The key of the text around an option that does not speak for itself. */
  optionText?: string;
  chipConfig?: { multiSelect?: boolean };
  /** What may be typed. */
  validation?: { pattern: RegExp };
  /** The values of other criteria with which this one makes sense. */
  visibility?: { showWhen: Partial<Record<keyof CanvasserFilterValues, readonly string[]>> };
}

type StoredDefinition = Omit<CanvasserFilterDefinition, 'validation'> & {
  validation?: { pattern: string };
};

export const CANVASSER_FILTER_CONFIG = (document.filters as readonly StoredDefinition[]).map(
  ({ validation, ...definition }): CanvasserFilterDefinition => ({
    ...definition,
    ...(validation && { validation: { pattern: new RegExp(validation.pattern) } }),
  }),
);

export const shouldShowFilter = (
  { visibility }: CanvasserFilterDefinition,
  values: CanvasserFilterValues,
) =>
  Object.entries(visibility?.showWhen ?? {}).every(([id, allowed]) =>
    allowed.includes(String(values[id as keyof CanvasserFilterValues])),
  );
