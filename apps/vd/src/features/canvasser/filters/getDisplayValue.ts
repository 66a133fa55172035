import type { FilterId } from './filterConfig';
import type { FilterValue } from './filterValues';

/** Criteria that are no narrower for being empty. */
const blank: readonly FilterId[] = ['property_type', 'location', 'ssd_status', 'mop_status'];

function formatValueForDisplay(text: string) {
  const amount = Number(text);
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(1)}M`;
  return amount >= 1000 ? `${Math.round(amount / 1000)}k` : text;
}

function rangeText(value: string, joint: string, write: (bound: string) => string) {
  const [from = '', to = ''] = value.split('-').map((bound) => write(bound.trim()));
  return from || to ? `${from || '0'}${joint}${to || '∞'}` : '';
}

/** What is chosen, in a few words; `all` when nothing is. */
export function getDisplayValue(id: FilterId, value: FilterValue, all: string) {
  if (typeof value !== 'string') return value.join(', ') || all;
  if (id === 'valuationRange') return rangeText(value, ' - ', formatValueForDisplay) || all;
  if (id === 'sizeRange') {
    const range = rangeText(value, '-', String);
    return range ? `${range} sqft` : all;
  }
  return value || (blank.includes(id) ? '' : all);
}
