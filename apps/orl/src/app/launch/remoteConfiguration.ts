import { Config } from '@core/env';
import { Application } from '@orl/base/application/Application';

const build = Application.isInternal ? 'staging' : 'production';
const FORCE_UPDATE_CONFIG_URL = `${Config.ORIGINS['orlenta-assets']}/mobile/forceupdate/customer/my-pro-${build}.json`;

/** In milliseconds. */
const patience = 30_000;

async function ask() {
  const reply = await fetch(FORCE_UPDATE_CONFIG_URL, {
    headers: { 'Cache-Control': 'no-cache' },
    signal: AbortSignal.timeout(patience),
  });
  return { ok: reply.ok, document: await reply.json() };
}

let asked: ReturnType<typeof ask> | undefined;

/** The document that says which version still works, and what is switched on: one request for both. */
export function fetchConfiguration() {
  asked ??= ask().finally(() => {
    asked = undefined;
  });
  return asked;
}
