const { readEndpoints } = require('./endpoints');
const { version } = require('../package.json');
const { profiles, sandboxClients } = require('./profiles');
const { services } = require('./services');

/** Settings that may stay empty: without its key an outside service is off and the app works. */
const optional = {
  FLAVOR: '',
  SANDBOX_ENV: 'sandbox',
  STORE_ID: 'app.deskora',
  APP_STORE: '',
  GOOGLE_PLAY: '',
  APP_STORE_HOST: 'apps.apple.com',
  PORTAL_DOMAINS: '',
  OWN_DOMAINS: '',
  CHAT_DOMAINS: 'wa.me,line.me,wasap.my',
  AGENT_OFFERS_SITE: '',
  PACKAGES: '',
  CREDIT_PACKAGES: '',
  MODULE_VIDEOS: '',
  SITE_ACCOUNT_TYPES: '',
  SITE_ACCOUNT_SUBTYPES: '',
  WHATSAPP: '',
  WHATSAPP_API: 'https://api.whatsapp.com/',
  WHATSAPP_LINKS: 'https://wa.me/',
  SUPPORT_EMAIL: '',
  SUPPORT_PHONE: '',
  GENERAL_ENQUIRIES_PHONE: '',
  TECHNICAL_ASSISTANCE_PHONE: '',
  TECHNICAL_ASSISTANCE_LINE: '',
  PRODUCTION_CLIENT_ID: '',
  PRODUCTION_CLIENT_SECRET: '',
  DEVELOPMENT_CLIENT_ID: '',
  DEVELOPMENT_CLIENT_SECRET: '',
  EXCHANGE_CLIENT_ID: '',
  EXCHANGE_CLIENT_SECRET: '',
  WEB_USERNAME: '',
  WEB_PASSWORD: '',
  SENTRY_DSN: '',
  SENTRY_SAMPLE_RATE: '1',
  ANALYTICS_KEY: '',
  FLAGS_KEY: '',
  MESSAGING_KEY: '',
  NATIVE_AUTH_TAG: '',
  FIREBASE_KEYS: '',
  MAPS_KEY: '',
  GEOCODING_REFERER: '',
};

/** What the sandbox answers to, so that everything works without any setting. */
const sandboxValues = {
  FLAVOR: 'internal',
  PORTAL_DOMAINS: 'localhost,vandelo.example,silvane.example',
  OWN_DOMAINS: 'vandelo.example,silvane.example,orlenta.example,deskora.example',
  AGENT_OFFERS_SITE: 'agent-offers',
  MODULE_VIDEOS: ',https://videos.deskora.example/rental-yield',
  WHATSAPP: 'https://wa.me/6500000000',
  SUPPORT_EMAIL: 'support@deskora.example',
  SUPPORT_PHONE: '+65 6000 0000',
  NATIVE_AUTH_TAG: 'desk',
  TECHNICAL_ASSISTANCE_PHONE: '6500000000',
  TECHNICAL_ASSISTANCE_LINE: 'deskora-help',
};

/** The test environment that is "integration" to the operator is "development" to the second brand. */
const brandServices = ['identity', 'orlenta', 'orlenta-assets', 'orlenta-images', 'orlenta-web'];

/** Nobody who takes an app from a store apart finds a secret of another environment in it ... */
const secretsOfTheTeam = [
  'PRODUCTION_CLIENT_ID',
  'PRODUCTION_CLIENT_SECRET',
  'DEVELOPMENT_CLIENT_ID',
  'DEVELOPMENT_CLIENT_SECRET',
  'WEB_USERNAME',
  'WEB_PASSWORD',
];

/** ... or of the other brand. */
const secretsOfTheSecondBrand = [
  'DEVELOPMENT_CLIENT_ID',
  'DEVELOPMENT_CLIENT_SECRET',
  'EXCHANGE_CLIENT_ID',
  'EXCHANGE_CLIENT_SECRET',
];

/** @param {string} service */
const originKey = (service) => `ORIGIN_${service.replaceAll('-', '_').toUpperCase()}`;

/**
 * The settings of one build: what the profile says, overlaid by the given variables.
 *
 * @param {Record<string, string | undefined>} variables
 * @returns {import('./Settings').Settings}
 */
function readSettings(variables) {
  const profile = variables.BUILD_PROFILE || 'sg';
  if (!Object.hasOwn(profiles, profile)) {
    const known = Object.keys(profiles).join(', ');
    throw new Error(`Unknown BUILD_PROFILE "${profile}". Known are ${known}.`);
  }
  const environment = variables.ENVIRONMENT || 'sandbox';
  const isSandbox = environment === 'sandbox';
  const sandboxUrl = variables.SANDBOX_URL || 'http://localhost:4400';

  const defaults = {
    CLIENT_ID: '',
    CLIENT_SECRET: '',
    ...optional,
    ...(isSandbox && { ...sandboxValues, ...sandboxClients[profile] }),
  };
  const texts = Object.fromEntries(
    Object.entries(defaults).map(([key, value]) => [key, variables[key] ?? value]),
  );
  if (texts.FLAVOR !== 'internal') for (const key of secretsOfTheTeam) texts[key] = '';
  if (profile !== 'orl') for (const key of secretsOfTheSecondBrand) texts[key] = '';

  /** @type {Record<string, string>} */
  const origins = {};
  for (const service of Object.keys(services)) {
    const given = variables[originKey(service)];
    if (given) origins[service] = given;
    else if (isSandbox) origins[service] = `${sandboxUrl}/${service}`;
  }

  /** @param {string} name */
  const originsIn = (name) =>
    Object.fromEntries(
      Object.entries(origins).map(([service, origin]) => {
        const isRenamed = name === 'integration' && brandServices.includes(service);
        const place = isRenamed ? 'development' : name;
        return [service, origin.replace('<ENV>', place === 'production' ? '' : `${place}.`)];
      }),
    );

  const missing = [
    ...['CLIENT_ID', 'CLIENT_SECRET'].filter((key) => !texts[key]),
    ...Object.keys(services)
      .filter((service) => !origins[service])
      .map(originKey),
  ];
  if (missing.length > 0) {
    throw new Error(`The environment "${environment}" needs these settings: ${missing.join(', ')}`);
  }
  return /** @type {import('./Settings').Settings} */ (
    /** @type {unknown} */ ({
      ...profiles[profile],
      ...texts,
      VERSION: version,
      BUILD_PROFILE: profile,
      ENV: environment,
      ORIGINS: originsIn(environment),
      ...(profile === 'orl' &&
        texts.FLAVOR === 'internal' && {
          ENVIRONMENTS: {
            Production: originsIn('production'),
            Staging: originsIn('staging'),
            Integration: originsIn('integration'),
          },
        }),
      ENDPOINTS: readEndpoints(origins, profiles[profile].COUNTRY),
    })
  );
}

module.exports = { originKey, readSettings };
