import { injects } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { success } from '@core/result';
import { ListingOverviewApi } from '@core/services/agent-insights';
import { ObservableUseCase } from '@core/usecase';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import { from, map } from 'rxjs';
import { type ExportRequest, toExportListingsRequest } from './reportQueries';

/** The report as a file that the agent hands on. It ends when the share sheet has closed. */
export class ExportListingsUseCase extends ObservableUseCase<[ExportRequest]> {
  constructor(private readonly api: ListingOverviewApi) {
    super();
  }

  execute(request: ExportRequest) {
    return from(this.exportAndShare(request)).pipe(map(success));
  }

  private async exportAndShare(request: ExportRequest) {
    const isSameAgent = AgentScope.watch();
    const { downloadUrl } = await this.api.exportListings(
      request.agentId,
      toExportListingsRequest(request),
    );
    if (!downloadUrl) throw new Error('The report service made no file.');

    const fileName = `listing_overview_${new Date().toISOString().replace(/[:.]/g, '-')}.csv`;
    const url = await files.download(downloadUrl, fileName);
    if (!isSameAgent()) return files.delete(url);
    await sharing
      .share({ title: fileName, message: fileName, url, type: 'text/csv', fileName })
      .catch(() => {}); // the file is there all the same
  }

  onException() {}
}
injects(ExportListingsUseCase, [ListingOverviewApi]);
