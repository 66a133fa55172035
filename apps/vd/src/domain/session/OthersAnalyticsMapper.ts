import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';

/** For an agent who is logged out because the session ran out. */
export class OthersAnalyticsMapper extends BaseMapper {
  map(session: {
    accessTokenExpiresAt?: string | number;
    refreshTokenExpiresAt?: string | number;
  }) {
    return eventPayLoad({
      'Access Token Expires At': session.accessTokenExpiresAt,
      'Refresh Token Expires At': session.refreshTokenExpiresAt,
    });
  }
}
