export { clientHeaders } from './clientHeaders';
export { ReferenceApi, type ReferenceEntry, type ReferenceTables } from './ReferenceApi';
export { WrapperListingsApi } from './WrapperListingsApi';
