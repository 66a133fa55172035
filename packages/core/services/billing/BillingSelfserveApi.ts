import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const BillingSelfserveOrigin = originOf('self-serve-billing');

export class BillingSelfserveApi extends HttpApi {}
injects(BillingSelfserveApi, [BillingSelfserveOrigin, HttpClient], 'Singleton');
