import { version } from '../../package.json';
import type { Routes } from '../World';

/** A test changes single members: `POST { "android": "99.0" }`. */
export const routes: Routes = (app) => {
  const configuration = {
    android: version,
    featureFlag: {
      enableTrendwell: true,
      specialistPackage: true,
      newListingCreation: true,
      repricingActivation: false,
      repricingOnBoardingSubscriptionStartDate: '2025-01-01',
      'lcv2-project-photos-app-orl': true,
    },
  };

  for (const build of ['staging', 'production']) {
    app.get(`/mobile/forceupdate/customer/my-pro-${build}.json`, (c) => c.json(configuration));
  }
  app.post('/', async (c) => c.json(Object.assign(configuration, await c.req.json())));
};
