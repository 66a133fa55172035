import { DEFAULT_PARENT_CODE } from '@vd/kit/selection-list/options';
import type { TypeOption } from '../criteria/optionLists';

/** What is chosen in the list, for the types that the criteria hold. */
export function choicesOf(options: readonly TypeOption[], held: readonly string[] = []) {
  const names = options.filter(({ types }) => types?.every((type) => held.includes(type)));
  const named = names.flatMap(({ types = [] }) => types);
  const others = held.filter((type) => !named.includes(type));
  const choices = [...names.map(({ code }) => code), ...others];
  return choices.length > 0 ? choices : [DEFAULT_PARENT_CODE];
}

/** The types that the criteria hold for what is chosen in the list; nothing for any. */
export const typesOf = (options: readonly TypeOption[], choices: readonly string[]) =>
  choices.includes(DEFAULT_PARENT_CODE)
    ? undefined
    : choices.flatMap((code) => options.find((it) => it.code === code)?.types ?? code);
