type Maybe<T> = T | null | undefined;
type Code = Maybe<string | number>;

interface Coded {
  code?: Code;
  label?: Maybe<string>;
  text?: Maybe<string>;
  description?: Maybe<string>;
}

/** A place, by its English name or a plain text. */
interface Level {
  en_GB?: Maybe<string>;
  text?: Maybe<string>;
}

interface Location {
  address?: Maybe<{ en_GB?: Maybe<string> }>;
  formattedAddress?: Maybe<string>;
  level1?: Maybe<Level>;
  level2?: Maybe<Level>;
  level3?: Maybe<Level>;
  level5?: Maybe<Level>;
}

/** What analytics read of a listing, whichever query has brought it. */
export interface Listing {
  id?: Code;
  status?: Maybe<Coded>;
  channel?: Maybe<Coded>;
  propertyType?: Maybe<Coded>;
  listingProduct?: Maybe<Coded>;
  salePrice?: Maybe<{ fixed?: Maybe<number> }>;
  rentPrice?: Maybe<{ fixed?: Maybe<number> }>;
  location?: Maybe<Location>;
  organisationId?: Code;
  lister?: Maybe<{ id?: Code }>;
  representationLister?: Maybe<{ id?: Code }>;
}

/** An upgrade on offer. */
export interface TierOption {
  productCode: string | number;
  title: string;
  selected: boolean;
}
