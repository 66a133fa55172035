import { query } from './jsonPath';
import { keptDocument } from './keptDocument';
import type { ReferenceDataItem } from './ReferenceDataItem';
import { ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY } from './storageKeys';

/** A choice, with those that it opens. */
export interface ReferenceEntry {
  code: string;
  description: string;
  children?: ReferenceEntry[];
}

/** The choices for the fields of a listing, by category. */
export type ListingReferences = Record<string, ReferenceEntry[]>;

/** The entries at the end of a path: a category, then the codes that lead down from it. */
export const findChildren = (references: ListingReferences, path: string) => {
  const [category = '', ...codes] = path.split('.');
  return codes.reduce(
    (entries, code) => entries?.find((entry) => entry.code === code)?.children,
    references[category],
  );
};

export const itemOf = ({ code, description }: ReferenceEntry): ReferenceDataItem => ({
  code,
  description,
});

/** With a depth of two or more, entries give way to their children. */
export const mapChilds = (entries: ReferenceEntry[] = [], depth = 1): ReferenceDataItem[] =>
  entries.flatMap((entry) =>
    depth > 1 && entry.children ? mapChilds(entry.children, depth - 1) : [itemOf(entry)],
  );

const kept = keptDocument<ListingReferences>(ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY);

/** Reads the choices that the phone keeps. */
export class ListingReferenceData {
  async getListingReferences(): Promise<ListingReferences> {
    const references = await kept();
    if (!references) throw new Error('Could not getListingReferences');
    return references;
  }

  /** What the last code of a path stands for. */
  async getReferenceDataLabel(path: string) {
    const end = path.lastIndexOf('.');
    const entries = findChildren(await this.getListingReferences(), path.slice(0, end));
    const label = entries?.find(({ code }) => code === path.slice(end + 1))?.description;
    if (!label) throw new Error(`Could not find any description with ${path}`);
    return label;
  }

  /** What lies beneath the first entry that a query such as "$.groups[0]" selects. */
  async getAllReferenceDataChildrenByQuery(selection: string): Promise<ReferenceDataItem[]> {
    const [node] = query(await this.getListingReferences(), selection) as Partial<ReferenceEntry>[];
    if (!node?.children) throw new Error(`Could not get any childrens with query ${selection}`);
    return node.children.map(itemOf);
  }

  async getAllReferenceDataChildrenFor(path: string, depth?: number) {
    return mapChilds(findChildren(await this.getListingReferences(), path), depth || 1);
  }
}
