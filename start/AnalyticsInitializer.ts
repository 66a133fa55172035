import { segmentClient } from '@core/analytics';
import { AppInitializer } from '@core/app-initializer';
import { type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { LoadCurrentUserUseCase } from '@feature/listing-creation/src/data/account/LoadCurrentUserUseCase';
import { repeat, skip } from 'rxjs';

const regions: Record<BuildProfileId, string> = {
  sg: 'singapore',
  my: 'malaysia',
  th: 'thailand',
  orl: 'orlenta',
};

/** In milliseconds. Who is signed in can wait; the first screen cannot wait for a request and SQLite. */
const delay = 1_000;

/** Tells the analytics service who is signed in, for as long as the app runs. */
export class AnalyticsInitializer extends AppInitializer {
  constructor(
    private readonly loadCurrentUser: LoadCurrentUserUseCase,
    private readonly buildProfile: BuildProfileId,
    private readonly tokens: AuthTokenRecord,
  ) {
    super();
  }

  async execute() {
    await segmentClient.userInfo.set((info) => ({ ...info }));
    setTimeout(() => this.identify(), delay);
  }

  private identify() {
    // A failure ends the stream: the next login begins another.
    const nextLogin = () => this.tokens.observe().pipe(skip(1));
    const results = this.loadCurrentUser.invoke().pipe(repeat({ delay: nextLogin }));
    results.subscribe((result) => {
      const user = result.status === 'success' ? result.data : undefined;
      if (!user) return;
      const { id, umstid } = user;
      const agentId = id ? Number(id) : undefined;
      segmentClient.identify(umstid, {
        agentId,
        region: regions[this.buildProfile],
        umstId: umstid,
      });
    });
  }

  onError() {}
}
injects(AnalyticsInitializer, [LoadCurrentUserUseCase, buildProfileId, AuthTokenRecord]);
