import { Newest } from '@core/lifecycle';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { ListingFeedback } from './ListingFeedback';

/** What can be wrong with listings: they may no longer be available (NLA). */
export const IssueType = { Nla: 'NLA' } as const;
export type IssueType = ValueOf<typeof IssueType>;

interface IssueCount {
  type: IssueType;
  count: number;
}

/** How many listings have issues, and whether the list shows only those. */
export class ListingIssues {
  appliedFilterName: IssueType | '' = '';
  issues: IssueCount[] = [{ type: IssueType.Nla, count: 0 }];
  readonly getListingIssuesMap: Record<IssueType, () => Promise<number>>;
  private readonly recounts = new Newest();

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly listingFeedback: ListingFeedback,
  ) {
    this.getListingIssuesMap = { [IssueType.Nla]: listingFeedback.getFeedbackPromptCount };
    makeAutoObservable(
      this,
      { issues: observableRef, getListingIssuesMap: false },
      { autoBind: true },
    );
    forgetWithAgent(this, 'issues', 'appliedFilterName');
  }

  get count() {
    return this.issues.reduce((sum, { count }) => sum + count, 0);
  }

  async fetchAndUpdateListingIssues() {
    const isNewest = this.recounts.begin();
    const issues = await Promise.all(
      this.issues.map(async ({ type }) => ({
        type,
        count: await this.getListingIssuesMap[type](),
      })),
    );
    if (isNewest()) runInAction(() => this.updateListingIssues(issues));
  }

  updateListingIssues(issues: IssueCount[]) {
    this.issues = issues;
  }

  applyListingIssuesFilter(name: IssueType | '') {
    this.appliedFilterName = name;
  }

  resetListingIssuesFilter() {
    this.appliedFilterName = '';
  }
}
