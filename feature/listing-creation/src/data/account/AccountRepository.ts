import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { UserDao, type UserEntity } from '@core/local-database';
import { distinctUntilChanged, filter, from, type Observable, of, switchMap } from 'rxjs';
import { UsersApi } from '../listings-wrapper/UsersApi';
import { CurrentUserIdRecord } from './CurrentUserIdRecord';

export class AccountRepository {
  constructor(
    private readonly dao: UserDao,
    private readonly usersApi: UsersApi,
    private readonly currentUserIdRecord: CurrentUserIdRecord,
    private readonly buildProfile: BuildProfileId,
  ) {}

  /** The signed-in agent now and after every change; nothing when no one is signed in. */
  observeCurrentUser(): Observable<UserEntity | undefined> {
    return this.currentUserIdRecord.observe().pipe(
      distinctUntilChanged(),
      switchMap((id) => {
        // The tokens of the second brand may say no id; its profile is asked for all the same.
        const isAsked = id !== undefined || this.buildProfile === BuildProfile.Orlenta;
        return isAsked ? this.observeUser(String(id)) : of(undefined);
      }),
    );
  }

  private observeUser(id: string) {
    return this.dao.observeUserCount(id).pipe(
      switchMap((count) => {
        if (count > 0) return of(id);
        // A profile stored under the id that is counted changes the count, and is followed then.
        return from(this.storeProfile()).pipe(filter((storedId) => storedId !== id));
      }),
      switchMap((storedId) => this.dao.observeUser(storedId)),
    );
  }

  private async storeProfile() {
    const profile = await this.usersApi.getProfile();
    const { account, packageInfo, permissions, externalAttributes } = profile;
    const id = String(profile.id);
    await this.dao.upsert(id, (user) => {
      user.id = id;
      user.umstid = profile.trackingId;
      user.accountType = account.type;
      user.accountSubType = account.subType ?? null;
      user.packageInfoCode = packageInfo?.code ?? '';
      user.packageInfoDescription = packageInfo?.description ?? null;
      user.listingPermissionCategoryType = permissions.listing.permission.categoryType.join(',');
      user.canEditListing = permissions.listing.canEdit;
      user.overlappedUserId = externalAttributes?.[0]?.listerId ?? null;
    });
    return id;
  }
}
injects(AccountRepository, [UserDao, UsersApi, CurrentUserIdRecord, buildProfileId]);
