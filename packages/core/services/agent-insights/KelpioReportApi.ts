import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { AgentInsightsApi } from './AgentInsightsApi';

/** Transaction data as a PDF document. */
export class KelpioReportApi {
  constructor(private readonly api: AgentInsightsApi) {}

  generateReport(report: { agentId: string | number }) {
    const { agentId } = report;
    return this.api
      .post(pathOf`v1/kelpio/${agentId}/report`, { searchParams: { agentId }, json: report })
      .json<{ data?: { downloadUrl?: string } }>();
  }
}
injects(KelpioReportApi, [AgentInsightsApi], 'Singleton');
