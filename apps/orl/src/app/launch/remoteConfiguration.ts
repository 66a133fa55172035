import { Config } from '@core/env';
import { Application } from '@orl/base/application/Application';

const build = Application.isInternal ? 'staging' : 'production';
const FORCE_UPDATE_CONFIG_URL = `${Config.ORIGINS['orlenta-assets']}/mobile/forceupdate/customer/my-pro-${build}.json`;

/** In milliseconds. The first screen waits for it. */
const patience = 10_000;

/** Asks for the document that says which version still works, and what is switched on. */
export const fetchConfiguration = () =>
  fetch(FORCE_UPDATE_CONFIG_URL, {
    headers: { 'Cache-Control': 'no-cache' },
    signal: AbortSignal.timeout(patience),
  });
