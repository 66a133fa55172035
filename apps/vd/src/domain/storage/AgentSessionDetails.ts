import { AGENT_SESSION_COUNT } from '@vd/base/constants/storageKeys';
import { Storage } from './Storage';

interface Sessions {
  userTrackingId?: string;
  count?: number;
}

const stored = async (): Promise<Sessions> => Object(await Storage.getItem(AGENT_SESSION_COUNT));

/** Counts the sessions on this device. Each has a tracking id of its own. */
export class AgentSessionDetails {
  constructor(private readonly userTrackingId: string) {}

  async setAgentSessionsCount() {
    const { userTrackingId, count = 0 } = await stored();
    const isKnown = userTrackingId === this.userTrackingId;
    await Storage.setItem(AGENT_SESSION_COUNT, {
      userTrackingId: this.userTrackingId,
      count: isKnown ? count : count + 1,
    });
  }

  async getAgentSessionsCount() {
    return (await stored()).count ?? 0;
  }
}
