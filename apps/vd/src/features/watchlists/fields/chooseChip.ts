import type { Option } from '@vd/kit/selection-list/options';
import { DEFAULT_PARENT_CODE } from '@vd/kit/selection-list/options';

/**
 * The codes after a tap on one of several chips, in the order of the options. "Any" and the last
 * chosen one give way to what the field begins with; when that is nothing, the choice stays.
 */
export function chooseChip(
  options: readonly Option[],
  chosen: readonly string[],
  tapped: string,
  initial?: readonly string[],
) {
  const codes = options
    .map(({ code }) => code)
    .filter((code) => code !== DEFAULT_PARENT_CODE)
    .filter((code) => chosen.includes(code) !== (code === tapped));
  return tapped === DEFAULT_PARENT_CODE || codes.length === 0 ? (initial ?? chosen) : codes;
}
