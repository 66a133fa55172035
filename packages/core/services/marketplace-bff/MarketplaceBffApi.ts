import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const MarketplaceBffOrigin = originOf('marketplace-bff');

export class MarketplaceBffApi extends HttpApi {}
injects(MarketplaceBffApi, [MarketplaceBffOrigin, HttpClient]);

/** The portal whose listings and profile these calls are about. */
export const marketplace = 'vd';
