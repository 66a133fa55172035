/** A browser has no page for it, but asks. */
export const openNotificationSettings = async () => {
  await globalThis.Notification?.requestPermission();
};
