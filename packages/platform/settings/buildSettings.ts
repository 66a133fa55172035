import Constants from 'expo-constants';
import type { Settings } from '../../../settings/Settings';

/** A phone build carries its settings in the app configuration. */
export const buildSettings: Settings = Constants.expoConfig?.extra?.settings;
