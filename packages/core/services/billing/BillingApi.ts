import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const BillingApiOrigin = originOf('billing');

export class BillingApi extends HttpApi {}
injects(BillingApi, [BillingApiOrigin, HttpClient], 'Singleton');
