import { navigationTexts } from '@vd/app/navigation/texts/en';
import type { Texts } from '@vd/base/texts/Texts';
import { packageUpgradeTexts } from '@vd/domain/package-upgrade/texts/en';
import { adProductsTexts } from '@vd/features/ad-products/texts/en';
import { apexaAgentTexts } from '@vd/features/apexa-agent/texts/en';
import { canvasserTexts } from '@vd/features/canvasser/texts/en';
import { creditsTexts } from '@vd/features/credits/texts/en';
import { dashboardTexts } from '@vd/features/dashboard/texts/en';
import { leadsTexts } from '@vd/features/leads/texts/en';
import { listingEditorTexts } from '@vd/features/listing-editor/texts/en';
import { listingPerformanceTexts } from '@vd/features/listing-performance/texts/en';
import { listingsTexts } from '@vd/features/listings/texts/en';
import { loginTexts } from '@vd/features/login/texts/en';
import { moreTexts } from '@vd/features/more/texts/en';
import { notificationsTexts } from '@vd/features/notifications/texts/en';
import { noventaTexts } from '@vd/features/noventa/texts/en';
import { profileTexts } from '@vd/features/profile/texts/en';
import { promotedListingsTexts } from '@vd/features/promoted-listings/texts/en';
import { ratingsTexts } from '@vd/features/ratings/texts/en';
import { rewardsTexts } from '@vd/features/rewards/texts/en';
import { toolsTexts } from '@vd/features/tools/texts/en';
import { unitInsightsTexts } from '@vd/features/unit-insights/texts/en';
import { verificationTexts } from '@vd/features/verification/texts/en';
import { watchlistsTexts } from '@vd/features/watchlists/texts/en';
import { kitTexts } from '@vd/kit/en';
import { commonTexts } from './common';

export const texts: Texts = {
  ...commonTexts,
  ...kitTexts,
  ...navigationTexts,
  ...adProductsTexts,
  ...apexaAgentTexts,
  ...canvasserTexts,
  ...creditsTexts,
  ...dashboardTexts,
  ...leadsTexts,
  ...listingEditorTexts,
  ...listingPerformanceTexts,
  ...listingsTexts,
  ...loginTexts,
  ...moreTexts,
  ...notificationsTexts,
  ...noventaTexts,
  ...packageUpgradeTexts,
  ...profileTexts,
  ...promotedListingsTexts,
  ...ratingsTexts,
  ...rewardsTexts,
  ...toolsTexts,
  ...unitInsightsTexts,
  ...verificationTexts,
  ...watchlistsTexts,
};
