import * as SplashScreen from 'expo-splash-screen';

/** The phone's start screen, which covers the app until it has something to show. */
export const splash = {
  /** To be called while the entry loads; otherwise the phone hides it with the first view. */
  keep() {
    SplashScreen.preventAutoHideAsync().catch(() => {});
  },

  hide() {
    SplashScreen.hide();
  },
};
