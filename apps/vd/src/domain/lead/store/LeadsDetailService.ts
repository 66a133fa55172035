import { Newest } from '@core/lifecycle';
import { refusalOf, statusOf } from '@vd/base/network/failures';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { ComponentType } from 'react';
import type { Lead, LeadLabel } from '../Lead';
import { readLead } from '../readLead';
import { LeadManagementClient, type LeadReply } from './LeadManagementClient';

/** What the sheet of the details screen explains. */
export interface BottomModalData {
  cardTitle?: string;
  title?: string;
  description?: string;
  /** A resource of the app, a picture at a web address, or an illustration. */
  image?: number | { uri: string } | ComponentType;
}

const hidden: { visible: boolean; data: BottomModalData } = { visible: false, data: {} };

/** The lead that the agent has opened. */
export class LeadsDetailService {
  /** While another lead loads, and when that fails, still the one before: compare its `leadId`. */
  data: Lead | null = null;
  fetchStatus = new Progress();
  bottomModal = hidden;
  /** Where the details were opened from. */
  sourcePage = '';

  private readonly client: LeadManagementClient;
  private readonly fetches = new Newest();

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
  ) {
    this.client = new LeadManagementClient(authStore, appStateStore);
    makeAutoObservable(
      this,
      { authStore: false, appStateStore: false, data: observableRef, bottomModal: observableRef },
      { autoBind: true },
    );
    forgetWithAgent(this, 'data', 'bottomModal', 'sourcePage');
  }

  onLoading() {
    this.fetchStatus.begin();
  }

  offLoading(error?: unknown) {
    this.fetchStatus.end(error);
  }

  updateLabels(labels: LeadLabel[]) {
    this.change({ labels });
  }

  /** Shows what the service has just taken of the open lead. */
  change(change: Partial<Lead>) {
    if (!this.data) return;
    this.data = { ...this.data, ...change };
    // The lead that is on its way may lack it.
    if (this.fetchStatus.loading) this.fetchLeadDetail(this.data);
  }

  /** Without an answer, as on a dead network, what the list knows of the lead has to do. */
  async fetchLeadDetail({ leadId }: Pick<Lead, 'leadId'>, listed?: Lead) {
    await perform({
      task: 'Leads Detail',
      fetches: this.fetches,
      progress: { begin: this.onLoading, end: this.offLoading },
      send: () => {
        const { region, agentId, locale } = this.client.agent;
        const query = { region, agentId, locale, leadId };
        return this.client.get<LeadReply>('/lead-management/lead', query);
      },
      show: ({ data }) => {
        const lead = readLead(data);
        if (lead) this.data = lead;
        else this.offLoading('Lead Detail is null');
      },
      fail: (failure) => {
        this.offLoading(refusalOf(failure).message?.toLowerCase() ?? failure);
        // What is open already is no older than what the list knows.
        const isShown = this.data?.leadId === leadId;
        if (listed && !isShown && statusOf(failure) === undefined) this.data = listed;
      },
    });
  }

  showBottomModal(data: BottomModalData) {
    this.bottomModal = { visible: true, data };
  }

  hideBottomModal() {
    this.bottomModal = hidden;
  }

  /** A lead that is still on its way is not shown any more. */
  clear() {
    this.fetches.forget();
    this.fetchStatus = new Progress();
    this.data = null;
  }
}
