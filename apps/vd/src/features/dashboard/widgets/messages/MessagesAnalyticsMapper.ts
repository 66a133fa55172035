import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';

interface MessageCounts {
  new_message_count?: number;
  archived_message_count?: number;
  inbox_message_count?: number;
  unread_message_count?: number;
}

export class MessagesAnalyticsMapper extends BaseMapper {
  map(counts: MessageCounts) {
    const isKnown = Object.values(counts).some((count) => count !== undefined);
    if (!isKnown) return {};
    return eventPayLoad({
      'Count of Unread / New Messages': counts.new_message_count,
      'Count of Archived Messages': counts.archived_message_count,
      'Count of Total Messages': counts.inbox_message_count,
      'Count of Unread Messages': counts.unread_message_count,
    });
  }
}
