/** What an agent does in the notification centre. */
export const NotificationAnalyticsActions = {
  BellClicked: 'bell_click',
  PageLoading: 'notification_centre_page_loading',
  CardImpression: 'notification_card_impression',
  CardTypesClick: 'notification_type_click',
  CardSettingClick: 'notification_card_setting_click',
  CardMarkedRead: 'notification_card_mark_read',
  CardDelete: 'notification_card_delete',
  CardCTA: 'notification_card_cta',
  CardExpandedSheet: 'notification_card_cta_expanded_sheet',
} as const;
