import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export interface StackScreen {
  screen: ComponentType<object>;
  options?: NativeStackNavigationOptions;
}

/** What a folder of `features` brings along; `app/features.ts` lists them all. */
export interface Feature {
  /** What it says, by key. */
  texts?: Record<string, string>;
  /** Screens by their routes: those that the menu opens beside the tabs ... */
  pages?: Record<string, ComponentType<object>>;
  /** ... and those that cover the tabs. */
  screens?: Record<string, StackScreen>;
}
