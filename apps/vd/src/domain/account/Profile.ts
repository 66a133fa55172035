import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import { agentBadgeUrl, selfServeUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { ProfileData } from './ProfileData';

interface Rewards {
  /** Missing for an agent who takes no part. */
  id?: number;
  tier?: { code?: string; rewardUrl?: string; tierRewardUrl?: string };
  rewardPoint?: number;
  nextUpdate?: { date?: string };
}

interface Manager {
  name?: string;
  email?: string;
  mobile?: string;
}

interface Account {
  accountManager?: Manager;
}

interface Agent {
  agentId: number;
  /** For an agent who is not logged in yet. */
  accessToken?: string;
}

/** What the services know of the agent: profile, rewards and account manager. */
export class Profile {
  profileData: ProfileData = {};
  rewardsData: Rewards = {};
  accountData: Account = {};
  fetchInfo = new Progress({ loading: true });
  accountDetailsFetchInfo = new Progress({ loading: true });
  private readonly profileFetches = new Newest();
  private readonly rewardsFetches = new Newest();
  private readonly accountFetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(
      this,
      { profileData: observableRef, rewardsData: observableRef, accountData: observableRef },
      { autoBind: true },
    );
    forgetWithAgent(this, 'rewardsData');
  }

  /** Tells whether there is a profile. */
  async fetchProfile(
    { agentId, accessToken }: Agent,
    onSuccess?: () => void,
    onFailure?: () => void,
  ) {
    const { locale } = this.appStateStore;
    const isDone = await perform({
      task: 'fetching profile',
      progress: this.fetchInfo,
      fetches: this.profileFetches,
      send: async () =>
        withAccountKind(
          await NetworkService.get<ProfileData>(
            pathOf`/agent/${agentId}`,
            { data: { region: Config.COUNTRY, locale } },
            accessToken ? { headers: { Authorization: `Bearer ${accessToken}` } } : {},
            vdKb9BaseUrl(locale),
            'v3',
          ),
        ),
      show: (profile) => {
        this.profileData = profile;
      },
    });
    (isDone ? onSuccess : onFailure)?.();
    return isDone;
  }

  async fetchRewards() {
    await perform({
      task: 'fetching rewards',
      progress: this.fetchInfo,
      fetches: this.rewardsFetches,
      send: () =>
        NetworkService.get<Rewards>(
          pathOf`/${Config.COUNTRY}/allyloop-rewards/agents/${this.authStore.agentId}`,
          {},
          {},
          agentBadgeUrl(this.appStateStore.locale),
          'v1',
        ),
      show: (rewards) => {
        this.rewardsData = rewards || {};
      },
    });
  }

  async fetchAccountDetails() {
    await perform({
      task: 'fetching account details',
      progress: this.accountDetailsFetchInfo,
      fetches: this.accountFetches,
      send: () =>
        NetworkService.get<Account & { owner?: Manager }>(
          pathOf`/account-manager/${this.authStore.data?.user.umstid ?? ''}`,
          { data: { country: Config.COUNTRY, businessEntity: 'vd', renewal: false } },
          {},
          selfServeUrl(this.appStateStore.locale),
          'v1',
        ),
      show: (account) => {
        this.accountData = { accountManager: account?.owner, ...account };
      },
    });
  }

  updateListingCreationOptedFlow() {
    this.profileData = { ...this.profileData, isListingV3FlowOpted: true };
  }

  clear() {
    this.profileData = {};
    this.accountData = {};
    this.accountDetailsFetchInfo = new Progress({ loading: true });
  }
}

/** Refuses a reply that is no profile. */
function withAccountKind(profile: ProfileData): ProfileData {
  const code = profile.webUser?.accountRule?.code;
  if (!profile.id || !profile.webUser?.id || !code) throw new Error('The profile is incomplete.');
  return { ...profile, isCorporateAccount: code.startsWith('CORP') };
}
