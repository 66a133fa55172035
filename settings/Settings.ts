import type { endpoints } from './endpoints';
import type { services } from './services';

export type ServiceName = keyof typeof services;
export type EndpointKey = keyof typeof endpoints;

/** Everything that differs between builds and environments. Values are texts, also the numbers. */
export interface Settings {
  BUILD_PROFILE: 'my' | 'sg' | 'th' | 'orl';
  VERSION: string;
  /** "sandbox", or the name of one of the operator's environments. */
  ENV: string;
  COUNTRY: 'sg' | 'my' | 'th';
  LOCALE: 'en' | 'th';
  /** "internal" marks the internal build. */
  FLAVOR: string;
  /** What stands for the operator's sandbox in front of a host. */
  SANDBOX_ENV: string;
  SCOPE: string;
  APP_NAME: string;
  /** How the names of the products begin that agents buy in the app stores. */
  STORE_ID: string;
  APP_STORE: string;
  GOOGLE_PLAY: string;
  APP_STORE_HOST: string;
  /** The web domains of the portals, with commas between: links from them open screens of the app. */
  PORTAL_DOMAINS: string;
  /** All web domains of the operator, with commas between: links to them open without a question. */
  OWN_DOMAINS: string;
  /** Short addresses that open a chat, with commas between: contact details in disguise. */
  CHAT_DOMAINS: string;
  /** The word in the host of the Thai site of agents' offers that "-en" follows for English. */
  AGENT_OFFERS_SITE: string;
  /** Codes with commas between: the packages that agents can take today. */
  PACKAGES: string;
  /** Those whose agents may buy credits in the app in Singapore; without any, all may. */
  CREDIT_PACKAGES: string;
  /** Addresses with commas between: of the films on the modules of Noventa, in their order. */
  MODULE_VIDEOS: string;
  /** In Thailand, an account with both a type and a subtype of these works on the web alone. */
  SITE_ACCOUNT_TYPES: string;
  SITE_ACCOUNT_SUBTYPES: string;
  WHATSAPP: string;
  /** How addresses begin that open a chat: those with a query, and the short ones. */
  WHATSAPP_API: string;
  WHATSAPP_LINKS: string;
  SUPPORT_EMAIL: string;
  SUPPORT_PHONE: string;
  /** Where it is another than `SUPPORT_PHONE`. */
  GENERAL_ENQUIRIES_PHONE: string;
  TECHNICAL_ASSISTANCE_PHONE: string;
  /** The name of an account. */
  TECHNICAL_ASSISTANCE_LINE: string;
  CLIENT_ID: string;
  CLIENT_SECRET: string;
  /** For a test build in which a developer selects production. */
  PRODUCTION_CLIENT_ID: string;
  PRODUCTION_CLIENT_SECRET: string;
  /** For a test build of the second brand in which a developer selects development. */
  DEVELOPMENT_CLIENT_ID: string;
  DEVELOPMENT_CLIENT_SECRET: string;
  /** With which a login of the second brand is exchanged for one of the main brand. */
  EXCHANGE_CLIENT_ID: string;
  EXCHANGE_CLIENT_SECRET: string;
  /** What the web sites of the test environments ask for, in builds of the team. */
  WEB_USERNAME: string;
  WEB_PASSWORD: string;
  SENTRY_DSN: string;
  SENTRY_SAMPLE_RATE: string;
  ANALYTICS_KEY: string;
  FLAGS_KEY: string;
  MESSAGING_KEY: string;
  /** Four characters by which the native screens know an answer of the script. */
  NATIVE_AUTH_TAG: string;
  /** The folder that holds google-services.json and GoogleService-Info.plist. */
  FIREBASE_KEYS: string;
  MAPS_KEY: string;
  /** The page in whose name the geocoding service is asked, where its key is bound to one. */
  GEOCODING_REFERER: string;
  /** The address of each service, without a trailing slash. */
  ORIGINS: Record<ServiceName, string>;
  /** The same in each environment, for builds of the team of the second brand. */
  ENVIRONMENTS?: Record<'Production' | 'Staging' | 'Integration', Record<ServiceName, string>>;
  /** The addresses that the main shell builds, as templates with "<ENV>" and "<locale>". */
  ENDPOINTS: Record<EndpointKey, string>;
}
