import { AgentScope } from '@core/lifecycle';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import type { AppState } from '@vd/domain/AppState';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef, reaction } from 'mobx';
import {
  DateRangesCodes,
  FileFormatCodes,
  getLeadType,
  getStartDate,
  LeadTypeCodes,
} from './downloadCodes';
import { dataOf, LeadManagementClient, type LeadReply } from './LeadManagementClient';

type DownloadAlertState =
  | { isVisible: false }
  | { isVisible: true; type: 'success' }
  /** No link could be made, or the file behind one could not be had. */
  | { isVisible: true; type: 'error'; errorType: 'GENERIC' | 'DOWNLOAD_FAILED' };

const initialChoice = {
  fileFormat: FileFormatCodes.Csv as FileFormatCodes,
  startDate: DateRangesCodes.Past7 as DateRangesCodes,
  leadType: LeadTypeCodes.All as LeadTypeCodes,
};

/** The agent's leads as a file: the agent gets a link by e-mail, which leads back to the app. */
export class DownloadLeadsService {
  fileFormat = initialChoice.fileFormat;
  /** Of the period, not a date. */
  startDate = initialChoice.startDate;
  leadType = initialChoice.leadType;
  downloadAlertState: DownloadAlertState = { isVisible: false };
  /** Names the file of a link that has opened the app. */
  downloadToken?: string = undefined;
  readonly linkStatus = new Progress();

  private readonly client: LeadManagementClient;
  /** What has been downloaded, with the contact data of many people. */
  private readonly downloads = new Set<string>();

  constructor(authStore: Auth, appStateStore: AppState) {
    this.client = new LeadManagementClient(authStore, appStateStore);
    makeAutoObservable(this, { downloadAlertState: observableRef }, { autoBind: true });
    reaction(
      () => this.downloadToken,
      (token) => token && this.downloadLeads(token),
    );
  }

  setFileFormat(fileFormat: FileFormatCodes) {
    this.fileFormat = fileFormat;
  }

  setStartDate(startDate: DateRangesCodes) {
    this.startDate = startDate;
  }

  setLeadType(leadType: LeadTypeCodes) {
    this.leadType = leadType;
  }

  /** Lets the service send a link to the chosen leads. */
  async generateDownloadLink() {
    if (this.linkStatus.loading) return;
    await perform({
      task: 'generateDownloadLink',
      progress: this.linkStatus,
      send: async () =>
        dataOf(
          await this.client.post('/lead-management/download-link', {
            fileFormat: this.fileFormat,
            startDate: getStartDate(this.startDate),
            leadType: getLeadType(this.leadType),
          }),
        ),
      show: () => {
        this.downloadAlertState = { isVisible: true, type: 'success' };
      },
      fail: () => {
        this.downloadAlertState = { isVisible: true, type: 'error', errorType: 'GENERIC' };
      },
    });
  }

  hideDownloadAlert() {
    this.downloadAlertState = { isVisible: false };
  }

  clear() {
    Object.assign(this, initialChoice);
    this.hideDownloadAlert();
    this.downloadToken = undefined;
    for (const file of this.downloads) files.delete(file);
    this.downloads.clear();
  }

  private async downloadLeads(token: string) {
    const isSameAgent = AgentScope.watch();
    await perform({
      task: 'downloadLeads',
      send: async () => {
        const { downloadUrl, fileName } = dataOf(
          await this.client.get<LeadReply<{ downloadUrl: string; fileName: string }>>(
            '/lead-management/download',
            { ...this.client.agent, token },
          ),
        );
        const url = await files.download(downloadUrl, fileName);
        if (!isSameAgent()) return files.delete(url);
        this.downloads.add(url);
        await sharing.share({ url, fileName });
      },
      show: () => {
        this.downloadToken = undefined;
      },
      fail: () => {
        if (!isSameAgent()) return;
        this.downloadToken = undefined;
        this.downloadAlertState = { isVisible: true, type: 'error', errorType: 'DOWNLOAD_FAILED' };
      },
    });
  }
}
