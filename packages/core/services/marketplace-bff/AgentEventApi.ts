import type { SearchParams } from '@core/http';
import { injects } from '@core/injection';
import { MarketplaceBffApi } from './MarketplaceBffApi';

export const EventTypes = { Online: 'online', Offline: 'offline' } as const;

export const EventFormats = {
  OpenHouse: 'open_house',
  Seminar: 'seminar',
  Others: 'others',
  Webinar: 'webinar',
} as const;

export interface AgentEvent {
  id: number;
  eventName: string;
  description?: string;
  eventType: (typeof EventTypes)[keyof typeof EventTypes];
  eventFormat: (typeof EventFormats)[keyof typeof EventFormats];
  /** The listing that an open house shows. */
  listingId?: number;
  /** Days as 31-12-2030 and times as 14:30:00, always in Singapore time. */
  startDate: string;
  startTime: string;
  endDate: string;
  endTime: string;
  eventLocation?: string;
  /** Where an online event takes place. */
  eventLink?: string;
  /** The address of its picture. */
  eventImage?: string;
}

/** The events that the agent invites to. */
export class AgentEventApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  createEvent(event: object) {
    return this.api
      .post('bff/agent/agent-profile/events', { json: event })
      .json<AgentEvent | { data: AgentEvent }>();
  }

  deleteEvent(searchParams: SearchParams) {
    return this.api.delete('bff/agent/agent-profile/events/delete', { searchParams }).json();
  }
}
injects(AgentEventApi, [MarketplaceBffApi], 'Singleton');
