import type { ValueOf } from '@vd/shell/constants/ValueOf';

export const NotificationActionType = { Read: 'READ', Unread: 'UNREAD' } as const;
export type NotificationActionType = ValueOf<typeof NotificationActionType>;
