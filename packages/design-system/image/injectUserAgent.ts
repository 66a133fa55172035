import { UserAgent } from '@platform/user-agent';
import type { ImageSource } from 'expo-image';

/** Makes the request for a picture carry the app's user agent. */
export const injectUserAgent = <Source>(source: Source): Source | ImageSource =>
  typeof source === 'string' && source
    ? { uri: source, headers: { 'User-Agent': UserAgent } }
    : source;
