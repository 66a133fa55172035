import { IntentType } from '../store/chartCodes';
import type { TransactionMetadata } from '../store/records';

/** A unit type to choose: alone, or as a group with its parts. */
export interface UnitType {
  item: string;
  sublist?: readonly { item: string }[];
}

/** Where an item stands in the list. */
export interface ItemPlace {
  type: 'master' | 'child';
  category: UnitType;
  children: readonly string[];
}

const childrenOf = ({ sublist = [] }: UnitType) => sublist.map(({ item }) => item);

/** "All 2-Beds" with "2 Bed 1 Bath" and so on, from the rooms that were sold. */
export function transformHaldenToUnitTypeTicklist(metadata?: TransactionMetadata): UnitType[] {
  if (!isSalesMetaData(metadata)) return [];
  const { bedBreakdown = [], bedrooms = [] } = metadata.salesMetadataSG?.metadata ?? {};
  if (bedBreakdown.length === 0) return bedrooms.map((count) => ({ item: `${count} Bed` }));
  return bedBreakdown.map(({ bed, bathrooms = [] }) => {
    const beds = Number.parseInt(bed, 10);
    const item = `All ${beds}-Bed${beds > 1 ? 's' : ''}`;
    if (bathrooms.length === 0) return { item };
    return { item, sublist: bathrooms.map((baths) => ({ item: `${beds} Bed ${baths} Bath` })) };
  });
}

export const getFirstGroupWithSublist = (list: readonly UnitType[]) =>
  list.find(({ sublist }) => sublist?.length);

/** A part that is chosen takes the place of everything else; one that is dropped, its group's too. */
export function handleChildItemSelection(
  item: string,
  isSelected: boolean,
  selection: readonly string[],
  { category, children }: ItemPlace,
  list: readonly UnitType[],
): string[] {
  const group = [category.item, ...children];
  const others = selection.filter((one) => !group.includes(one));
  if (isSelected) return others;

  const completesPair =
    children.length === 2 && group.every((one) => one === item || selection.includes(one));
  if (completesPair) return group;
  const offered = list.flatMap((entry) => [entry.item, ...childrenOf(entry)]);
  return [...others.filter((one) => !offered.includes(one)), item];
}

/** What is chosen once the agent has pressed an item of the list. */
export function handleHierarchicalSelection(
  item: string,
  selection: readonly string[],
  list: readonly UnitType[],
): string[] {
  const category = list.find((entry) => [entry.item, ...childrenOf(entry)].includes(item));
  if (!category) return [...selection];
  const children = childrenOf(category);
  const isSelected = selection.includes(item);
  if (item === category.item) return isSelected ? [] : [item, ...children];
  const place = { type: 'child', category, children } as const;
  return handleChildItemSelection(item, isSelected, selection, place, list);
}

/** Nothing, a single item, or one group with all its parts. */
export function isValidHierarchicalSelection(
  selection: readonly string[],
  list: readonly UnitType[],
) {
  if (selection.length === 0) return true;
  const [chosen, ...more] = list.filter(({ item }) => selection.includes(item));
  if (more.length > 0) return false;
  if (!chosen) return selection.length === 1;
  const group = [chosen.item, ...childrenOf(chosen)];
  return (
    group.every((item) => selection.includes(item)) &&
    selection.every((item) => group.includes(item))
  );
}

/** The words for what is chosen. */
export function getDisplayText(
  [first, ...rest]: readonly string[],
  intent: IntentType,
  list: readonly UnitType[] = [],
) {
  if (!first) return 'Select unit type';
  if (intent === IntentType.Rent) {
    if (!/^\d+$/.test(first)) return first;
    return Number(first) === 1 ? '1 Bedroom' : `${first} Bedrooms`;
  }
  const selection = [first, ...rest];
  const whole = list.find(
    (entry) => entry.sublist?.length && childrenOf(entry).every((item) => selection.includes(item)),
  );
  return whole?.item ?? first;
}

const isSalesMetaData = (value: unknown): value is TransactionMetadata =>
  typeof value === 'object' && value !== null && 'salesMetadataSG' in value;

const forms = [/^(\d+)$/, /All (\d+)-Beds?/i, /^(\d+) Bed (\d+) Bath$/i];

function roomsOf([first = '']: readonly string[] = []) {
  const [, bedrooms = '0', bathrooms = '0'] =
    forms.map((form) => form.exec(first)).find((match) => match) ?? [];
  return { bedrooms, bathrooms };
}

// Of a selection of unit types only the first counts: a group stands before its parts.

export const getBedroomCountFromSelection = (selection?: readonly string[]) =>
  roomsOf(selection).bedrooms;

export const getBathroomCountFromSelection = (selection?: readonly string[]) =>
  roomsOf(selection).bathrooms;
