import type { ItemPlace, UnitType } from '../past-transactions';

const childrenOf = ({ sublist = [] }: UnitType) => sublist.map(({ item }) => item);

/** Where a text stands in the list. The name of a group comes before the same name within one. */
export function findItemInfo(text: string, list: readonly UnitType[]): ItemPlace | undefined {
  const group = list.find(({ item }) => item === text);
  const category = group ?? list.find((one) => childrenOf(one).includes(text));
  if (!category) return undefined;
  return { type: group ? 'master' : 'child', category, children: childrenOf(category) };
}

/** How much of a group is chosen. */
export function getParentGroupIcon(group: UnitType, chosen: readonly string[]) {
  const children = childrenOf(group);
  if (chosen.includes(group.item) || (children.length > 0 && children.every(isChosen))) {
    return 'checked';
  }
  return children.some(isChosen) ? 'partial' : undefined;

  function isChosen(item: string) {
    return chosen.includes(item);
  }
}
