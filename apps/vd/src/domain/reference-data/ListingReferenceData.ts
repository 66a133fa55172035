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

  async getAllReferenceDataChildrenFor(path: string, depth?: number) {
    return mapChilds(findChildren(await this.getListingReferences(), path), depth || 1);
  }
}
