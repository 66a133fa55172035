import { errorReporter } from '@orl/base/analytics/errorReporter';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { randomUUID } from '@platform/random';

const { uuid } = StringifyAsyncStorage.KEY;

/** By this id the support team finds the reports of a phone, also before anybody has signed in. */
export async function ensureSupportId() {
  const stored = await StringifyAsyncStorage.getItem<string>(uuid);
  const id = stored ?? randomUUID();
  if (!stored) StringifyAsyncStorage.setItem(uuid, id).catch(() => {});
  errorReporter.setUser({ id });
}
