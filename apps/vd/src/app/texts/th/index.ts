import { navigationTexts } from '@vd/app/navigation/texts/th';
import type { Texts } from '@vd/base/texts/Texts';
import { packageUpgradeTexts } from '@vd/domain/package-upgrade/texts/th';
import { adProductsTexts } from '@vd/features/ad-products/texts/th';
import { apexaAgentTexts } from '@vd/features/apexa-agent/texts/th';
import { canvasserTexts } from '@vd/features/canvasser/texts/th';
import { creditsTexts } from '@vd/features/credits/texts/th';
import { dashboardTexts } from '@vd/features/dashboard/texts/th';
import { leadsTexts } from '@vd/features/leads/texts/th';
import { listingEditorTexts } from '@vd/features/listing-editor/texts/th';
import { listingPerformanceTexts } from '@vd/features/listing-performance/texts/th';
import { listingsTexts } from '@vd/features/listings/texts/th';
import { loginTexts } from '@vd/features/login/texts/th';
import { moreTexts } from '@vd/features/more/texts/th';
import { notificationsTexts } from '@vd/features/notifications/texts/th';
import { noventaTexts } from '@vd/features/noventa/texts/th';
import { profileTexts } from '@vd/features/profile/texts/th';
import { promotedListingsTexts } from '@vd/features/promoted-listings/texts/th';
import { ratingsTexts } from '@vd/features/ratings/texts/th';
import { rewardsTexts } from '@vd/features/rewards/texts/th';
import { toolsTexts } from '@vd/features/tools/texts/th';
import { unitInsightsTexts } from '@vd/features/unit-insights/texts/th';
import { verificationTexts } from '@vd/features/verification/texts/th';
import { watchlistsTexts } from '@vd/features/watchlists/texts/th';
import { kitTexts } from '@vd/kit/th';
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
