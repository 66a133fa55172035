import { injects } from '@core/injection';
import { success } from '@core/result';
import { KelpioTrendingProjectsApi } from '@core/services/agent-insights';
import { gatewayUseCase, ObservableUseCase } from '@core/usecase';
import { from, map, of } from 'rxjs';
import type { SaleSuggestions } from './answers';
import { KelpioResource } from './KelpioResource';

export const FetchMarketShareUseCase = gatewayUseCase(KelpioResource, 'getMarketShare');
export const FetchMedianPriceUseCase = gatewayUseCase(KelpioResource, 'getMedianPrice');
export const FetchMetadataUseCase = gatewayUseCase(KelpioResource, 'getMetadata');
export const FetchTransactionsUseCase = gatewayUseCase(KelpioResource, 'getTransactions');
export const FetchTrendingProjectsUseCase = gatewayUseCase(
  KelpioTrendingProjectsApi,
  'getTrendingProjects',
);

type SuggestionRequest = Parameters<KelpioResource['getSaleSuggestions']>[0];

const nothing: SaleSuggestions = { edges: [] };

/** Nobody is asked about blanks. */
export class FetchSaleSuggestionsUseCase extends ObservableUseCase<
  [SuggestionRequest],
  SaleSuggestions | undefined
> {
  constructor(private readonly resource: KelpioResource) {
    super();
  }

  execute(request: SuggestionRequest) {
    if (!request.query.trim()) return of(success<SaleSuggestions | undefined>(nothing));
    return from(this.resource.getSaleSuggestions(request)).pipe(map(success));
  }

  onException() {}
}
injects(FetchSaleSuggestionsUseCase, [KelpioResource]);
