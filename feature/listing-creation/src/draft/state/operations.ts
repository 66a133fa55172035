import type { ListingCreationEntity } from '@core/local-database';
import type { ListingRepository } from '../../data/listing/ListingRepository';

/** The operations that store one thing in a draft, and what each of them takes. */
export type Stored = {
  [Name in keyof ListingRepository as ListingRepository[Name] extends (
    draftId: string,
    value: never,
  ) => Promise<unknown>
    ? Name
    : never]: Parameters<ListingRepository[Name]>[1];
};

export type Writes = {
  [Name in keyof Stored]: (draftId: string, value: Stored[Name]) => Promise<unknown>;
};

/** The fields of a draft that hold nothing else than such a value. */
export type FieldOf<Value> = {
  [Field in keyof ListingCreationEntity]: [ListingCreationEntity[Field]] extends [Value]
    ? Field
    : never;
}[keyof ListingCreationEntity];
/** The operations that can store such a value. */
export type OperationFor<Value> = {
  [Name in keyof Stored]: [Value] extends [Stored[Name]] ? Name : never;
}[keyof Stored];
