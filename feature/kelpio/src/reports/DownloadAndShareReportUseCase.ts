import { injects } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import { from, map } from 'rxjs';

const FILE_NAME = 'kelpio-report.pdf';

/** Ends when the share sheet has closed, whether or not the agent chose somebody there. */
export class DownloadAndShareReportUseCase extends ObservableUseCase<[{ downloadUrl: string }]> {
  execute({ downloadUrl }: { downloadUrl: string }) {
    return from(this.downloadAndShare(downloadUrl)).pipe(map(() => success()));
  }

  private async downloadAndShare(downloadUrl: string) {
    const isSameAgent = AgentScope.watch();
    const url = await files.download(downloadUrl, FILE_NAME);
    if (!isSameAgent()) return files.delete(url);
    await sharing.share({ url, type: 'application/pdf', fileName: FILE_NAME });
  }

  onException() {}
}
injects(DownloadAndShareReportUseCase);
