import type { Settings } from '@platform/settings';

/** The pages and services that screens of the shell open, in the environment of the origins. */
export function createUrls(origins: Settings['ORIGINS']) {
  const web = origins['orlenta-web'];
  const agentWeb = origins['agent-web'];
  return {
    auth: origins.identity,
    /** Ends in a query, to which the token is added. */
    kelpio: `${web}/pro/kelpio?source=app`,
    consumerWeb: web,
    /** The language is written behind it. */
    profile: `${web}/users/user-profile?lang=`,
    report: `${web}/pro/report`,
    privacyPolicy: `${web}/privacy-policy/`,
    termsAndConditions: `${web}/terms-and-conditions/`,
    leadManagement: origins['orlenta-events'],
    leads: `${web}/pro/leads`,
    leadSurvey: `${origins['help-web']}/lead-survey`,
    /** The id of the announcement belongs in the place of "{id}". */
    dashboard: `${web}/pro/dashboard/announcements/{id}`,
    marketAnalytics: `${web}/pro/market-analytics`,
    equirectangular: `${web}/player/preview?imgurl=${origins['orlenta-images']}/my-orlenta-original`,
    userGuide: `${web}/user-guide/`,
    termOfUse: `${web}/terms-of-use/`,
    notificationSettings: `${web}/users/settings/notifications`,
    listingOverviewUrl: `${web}/pro/listing/overview/`,
    listingManagementUrl: `${web}/pro/listings`,
    trendwell: `${web}/pro/trendwell`,
    listingCreationV3Url: `${web}/pro/listing-creation`,
    listingManagementV3Url: `${web}/pro/listing-management`,
    deskoraAccountUrl: `${agentWeb}/account`,
    deskoraUrl: agentWeb,
    vdAuthUrl: origins.login,
    unifiedListingOverviewUrl: `${web}/pro/listing-overview`,
    vandeloUrl: origins['portal-web'],
  };
}
