import { createUrl } from '@vd/base/endpoints/createUrl';
import { originOf } from '@vd/base/links/addresses';

const endpoints = [
  createUrl('BILLING_CORE_URL'),
  createUrl('BILLING_API_URL'),
  createUrl('SELF_SERVE_URL'),
];

/** Where billing documents lie, and nothing else may see the agent's token. */
export const getBillingAllowedOrigins = (locale: string) =>
  endpoints.flatMap((endpoint) => originOf(endpoint(locale)) ?? []);

export const isAllowedBillingUrl = (address: string, origins: readonly string[]) =>
  origins.some((origin) => origin === originOf(address));
