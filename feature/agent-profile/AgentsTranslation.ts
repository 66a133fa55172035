import { translationOf } from '@core/i18n';
import * as about from './sections/about/texts';
import * as activeListings from './sections/active-listings/texts';
import * as awards from './sections/awards/texts';
import * as cover from './sections/cover/texts';
import * as events from './sections/events/texts';
import * as feedback from './sections/feedback/texts';
import * as guidelines from './sections/guidelines/texts';
import * as highlightedListings from './sections/highlighted-listings/texts';
import * as jobTitle from './sections/job-title/texts';
import * as languages from './sections/languages/texts';
import * as operatesIn from './sections/operates-in/texts';
import * as packUpgrade from './sections/pack-upgrade/texts';
import * as posts from './sections/posts/texts';
import * as profilePhoto from './sections/profile-photo/texts';
import * as reviews from './sections/reviews/texts';
import * as sellerPitch from './sections/seller-pitch/texts';
import * as skills from './sections/skills/texts';
import * as socialLinks from './sections/social-links/texts';
import * as transactions from './sections/transactions/texts';
import * as shared from './texts';

/** Each section brings its own texts. */
const texts = [
  shared,
  about,
  guidelines,
  packUpgrade,
  languages,
  skills,
  operatesIn,
  socialLinks,
  reviews,
  activeListings,
  highlightedListings,
  awards,
  jobTitle,
  transactions,
  feedback,
  sellerPitch,
  profilePhoto,
  posts,
  events,
  cover,
];
const inLanguage = (language: 'en' | 'th') =>
  Object.assign({}, ...texts.map((part) => part[language]));

export const AgentsTranslation = translationOf('AgentProfile', inLanguage('en'), inLanguage('th'));
