import { DEFAULT_PARENT_CODE, type Option } from '@vd/kit/selection-list';

/** The chosen types after a press on one, in the order of the list. With none left it is "any". */
export function selectedOthers(
  types: readonly Option[],
  selected: readonly string[],
  pressed: string,
) {
  const codes = types
    .map(({ code }) => code)
    .filter((code) => code !== DEFAULT_PARENT_CODE)
    .filter((code) => selected.includes(code) !== (code === pressed));
  return pressed === DEFAULT_PARENT_CODE || codes.length === 0 ? [DEFAULT_PARENT_CODE] : codes;
}
