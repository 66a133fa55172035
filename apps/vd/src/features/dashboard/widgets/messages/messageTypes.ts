import type { ValueOf } from '@vd/base/constants/ValueOf';
import {
  DASHBOARD_VIEW_ARCHIVED_MESSAGES,
  DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL,
  DASHBOARD_VIEW_TOTAL_MESSAGES,
  DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL,
  DASHBOARD_VIEW_UNREAD_MESSAGES,
  DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL,
} from '@vd/domain/package-upgrade/events';

/** The folders whose messages are counted. */
export const MessageType = { New: 'new', Inbox: 'inbox', Archived: 'archived' } as const;
export type MessageType = ValueOf<typeof MessageType>;

export const ANALYTICS_DATA_VALUE_NAME = {
  [MessageType.New]: 'new_message_count',
  [MessageType.Inbox]: 'inbox_message_count',
  [MessageType.Archived]: 'archived_message_count',
} as const;

export const ANALYTICS_EVENT_NAME = {
  [MessageType.New]: DASHBOARD_VIEW_UNREAD_MESSAGES,
  [MessageType.Inbox]: DASHBOARD_VIEW_TOTAL_MESSAGES,
  [MessageType.Archived]: DASHBOARD_VIEW_ARCHIVED_MESSAGES,
} as const;

export const ANALYTICS_EVENT_LABEL = {
  [MessageType.New]: DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL,
  [MessageType.Inbox]: DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL,
  [MessageType.Archived]: DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL,
} as const;
