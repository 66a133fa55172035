import type { ValueOf } from '@vd/base/constants/ValueOf';

export const NotificationActionType = { Read: 'READ', Unread: 'UNREAD' } as const;
export type NotificationActionType = ValueOf<typeof NotificationActionType>;
