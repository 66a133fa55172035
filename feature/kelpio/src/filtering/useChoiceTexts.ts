import type { LandedTransactionFilters, ProjectFilters } from '../filters/records';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';
import {
  BuildingCategory,
  buildingTypeLabelKey,
  Tenure,
  tenureLabelKey,
} from '../vocabulary/filterChoices';

type Filters = Partial<ProjectFilters & LandedTransactionFilters>;

/** By section: what it narrows the sales to, in words. */
export function useChoiceTexts(): Partial<Record<string, (filters: Filters) => string>> {
  const t = useTexts();
  const { formatArea, formatCurrency } = useFormatters();
  const bounds = (format: (bound: number) => string, lower = '', upper = '') => {
    if (!lower && !upper) return '';
    const text = lower && upper ? 'between' : lower ? 'from' : 'upTo';
    const [min, max] = [lower, upper].map((bound) => bound && format(Number(bound)));
    return t(`filters.bounds.${text}`, { min, max });
  };
  const counted = (unit: string, number = '') =>
    t(`filters.counted.${unit}`, { count: Number.parseInt(number, 10), number });

  return {
    price: ({ priceMin, priceMax }) => bounds(formatCurrency, priceMin, priceMax),
    landArea: ({ landAreaMin, landAreaMax }) => bounds(formatArea, landAreaMin, landAreaMax),
    rooms: ({ rooms }) => counted('rooms', rooms),
    floors: ({ floors }) => counted('floors', floors),
    tenure: ({ tenure = Tenure.Any }) => (tenure === Tenure.Any ? '' : t(tenureLabelKey(tenure))),
    buildingType: ({ buildingCategory = BuildingCategory.Any, buildingType }) =>
      buildingType && buildingCategory !== BuildingCategory.Any
        ? t(buildingTypeLabelKey(buildingType))
        : '',
  };
}
