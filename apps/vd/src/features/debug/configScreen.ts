import { Environment } from '@vd/base/constants/requests';

/** The settings that the developer screen offers, by their key in `Configs`. */
export const configScreen = {
  ENV_SELECT: {
    title: 'Environment Selection',
    environment: [
      Environment.Staging,
      Environment.Integration,
      Environment.Production,
      Environment.Sandbox,
    ],
  },
  SANDBOX_ENV: 'Sandbox Environment',
  AUTH_HOST: 'Login endpoint',
  BFF_API: 'BFF Api endpoint',
  VDKB9_API: 'VD KB9 API endpoint',
  SEARCH_FREETEXT_API: 'Search freetext endpoint',
  FEATURE_HOST: 'Feature api',
  WEB_HOST: 'Web Host',
  DESKORA_WEB_HOST: 'Deskora web host',
  OUTAGE_HOST: 'Outage endpoint',
  BUY_MORE_CREDITS: 'BUY_MORE_CREDITS Summary page',
  INSIGHTS_DASHBOARD: 'Insights Tab URL',
  FINTECH_API: 'Fintech API endpoint',
  ENTITLEMENT_ENGINE_URL: 'Entitlement Engine API endpoint',
} as const;
