import type { Tokens } from '@core/http';
import { deviceStorage } from '@platform/storage';
import { sessionItem } from './sessionItem';

/** Writes refreshed tokens into the main shell's stored session, if there is one. */
export async function backportSetAuthToken({ refreshToken, accessToken }: Tokens) {
  const item = await deviceStorage.getItem(sessionItem);
  const data = item && JSON.parse(item).data;
  if (!data) return;
  const session = { data: { ...data, refreshToken, accessToken } };
  await deviceStorage.setItem(sessionItem, JSON.stringify(session));
}
