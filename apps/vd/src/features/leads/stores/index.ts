export { DownloadLeadsService } from './DownloadLeadsService';
export * from './downloadCodes';
export { type LabelForm, LabelsService } from './LabelsService';
export type { LeadSearchOptions, Suggestion } from './LeadChoices';
export type { ContactCta } from './LeadList';
export { type BottomModalData, LeadsDetailService } from './LeadsDetailService';
export { LeadsService } from './LeadsService';
