import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { ExportListingsUseCase } from './data/ExportListingsUseCase';
import { FetchListingsUseCase } from './data/FetchListingsUseCase';
import type { ExportRequest, ListRequest } from './data/reportQueries';
import { SearchLocationsUseCase, type SearchRequest } from './data/SearchLocationsUseCase';
import { type FeedbackRequest, SubmitFeedbackUseCase } from './data/SubmitFeedbackUseCase';

// What the host says. The navigator fills these before its screens render.
export const listingOverviewAgentIdAtom = atom('');
export const listingOverviewPackageTypeAtom = atom('');

// Written with what is asked for, each resolves with the outcome: nothing once asked for anew.

export const [fetchListingsActionAtom] = requestAtoms((invoke, request: ListRequest) =>
  invoke(FetchListingsUseCase, request),
);
export const [exportListingsActionAtom] = requestAtoms((invoke, request: ExportRequest) =>
  invoke(ExportListingsUseCase, request),
);
export const [searchLocationsActionAtom] = requestAtoms((invoke, request: SearchRequest) =>
  invoke(SearchLocationsUseCase, request),
);
export const [submitFeedbackActionAtom] = requestAtoms((invoke, request: FeedbackRequest) =>
  invoke(SubmitFeedbackUseCase, request),
);
