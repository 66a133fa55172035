import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What is chosen in a modal of the project page. */
export const ModalType = { BedBath: 'bed_bath', IntentType: 'intent_type' } as const;
export type ModalType = ValueOf<typeof ModalType>;

export const ValuationEstimateRequestType = { Project: 'project', Unit: 'unit' } as const;
export type ValuationEstimateRequestType = ValueOf<typeof ValuationEstimateRequestType>;

export const ValuationEstimateValuationType = { Currency: 'currency', Psf: 'psf' } as const;
export type ValuationEstimateValuationType = ValueOf<typeof ValuationEstimateValuationType>;

export const ValuationDisplayMode = { Currency: 'currency', Psf: 'psf' } as const;
export type ValuationDisplayMode = ValueOf<typeof ValuationDisplayMode>;
