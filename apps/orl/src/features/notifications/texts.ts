/**
 * Holds the English wording for the list of notifications. Its keys are merged into the shared
 * `Texts` interface, so they are typed wherever that is used.
 */
export const notificationTexts = {
  no_notifications_title: 'Nothing new',
  no_notifications_description: 'News about your account and your listings will be here.',
  notifications_off_title: 'Notifications are off',
  notifications_off_description:
    'Allow notifications in the settings of your phone to hear about news at once.',
  open_settings: 'Open settings',
};

type NotificationTexts = typeof notificationTexts;
declare module '@orl/base/texts/t' {
  interface Texts extends NotificationTexts {}
}
