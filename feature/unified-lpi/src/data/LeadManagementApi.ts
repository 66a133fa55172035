/*
 * An HTTP client tied to the lead-management origin, registered as a singleton for the gateways
 * that use it.
 */
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const LeadManagementOrigin = originOf('lead-management');

export class LeadManagementApi extends HttpApi {}
injects(LeadManagementApi, [LeadManagementOrigin, HttpClient], 'Singleton');
