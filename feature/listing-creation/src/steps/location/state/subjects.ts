import { Subject } from 'rxjs';

/** A code; nothing clears the answer. */
export type Code = string | null | undefined;

// What is set through these may come from the field itself or from another one.
export const setStateSubject = new Subject<Code>();
export const setCitySubject = new Subject<Code>();
export const setDistrictSubject = new Subject<Code>();
export const setRegionSubject = new Subject<Code>();
export const setPostalCodeSubject = new Subject<Code>();
export const setPropertyTypeSubject = new Subject<Code>();
export const setPropertySubTypeSubject = new Subject<Code>();
export const setHdbEstateSubject = new Subject<Code>();
