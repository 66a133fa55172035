import * as features from '@vd/app/features';
import type { FeatureRoutes, Routes } from '@vd/base/navigation/FeatureRoutes';
import { packageUpgradeRoutes } from '@vd/domain/package-upgrade/packageUpgradeRoutes';

const all = [packageUpgradeRoutes, ...Object.values(features).map(({ routes }) => routes)];

const routesOf = (navigator: keyof FeatureRoutes): Routes =>
  Object.assign({}, ...all.map((routes) => routes?.[navigator]));

/** What the features add to the navigators of the shell. */
export const featureRoutes = {
  everybody: routesOf('everybody'),
  root: routesOf('root'),
  modals: routesOf('modals'),
  main: routesOf('main'),
};
