/*
 * Ties an HTTP client to the mobile-bff origin, for BffResource to send through.
 */
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const BffOrigin = originOf('mobile-bff');

export class BffApi extends HttpApi {}
injects(BffApi, [BffOrigin, HttpClient], 'Singleton');
