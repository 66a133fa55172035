import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { jwtDecode } from 'jwt-decode';
import { map } from 'rxjs';

interface Claims {
  agentId?: number | null;
  userId?: number;
}

/** Who is signed in, by the login token. */
export class CurrentUserIdRecord {
  constructor(private readonly tokens: AuthTokenRecord) {}

  observe() {
    return this.tokens.observe().pipe(
      map((tokens) => {
        if (!tokens) return undefined;
        const { agentId, userId } = jwtDecode<Claims>(tokens.accessToken);
        return agentId ?? userId;
      }),
    );
  }
}
injects(CurrentUserIdRecord, [AuthTokenRecord], 'Singleton');
