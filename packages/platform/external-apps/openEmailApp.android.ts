import { startActivityAsync } from 'expo-intent-launcher';

export const openEmailApp = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
  });
