import { adProductStyles } from '@vd/features/ad-products/styles';
import { apexaAgentStyles } from '@vd/features/apexa-agent/styles';
import { creditStyles } from '@vd/features/credits/styles';
import { dashboardStyles } from '@vd/features/dashboard/styles';
import { leadStyles } from '@vd/features/leads/styles';
import { listingPerformanceStyles } from '@vd/features/listing-performance/styles';
import { listingStyles } from '@vd/features/listings/styles';
import { loginStyles } from '@vd/features/login/styles';
import { notificationStyles } from '@vd/features/notifications/styles';
import { onboardingStyles } from '@vd/features/onboarding/styles';
import { profileStyles } from '@vd/features/profile/styles';
import { promotedListingStyles } from '@vd/features/promoted-listings/styles';
import { ratingStyles } from '@vd/features/ratings/styles';
import { rewardStyles } from '@vd/features/rewards/styles';
import { toolsStyles } from '@vd/features/tools/styles';
import { kitStyles } from '@vd/kit/styles';
import { buttons } from './groups/buttons';
import { headers } from './groups/headers';
import { layouts } from './groups/layouts';
import { overlays } from './groups/overlays';
import { pickers } from './groups/pickers';
import { createStylePieces } from './stylePieces';
import type { ThemeColors } from './themeColors';

export type Theme = ReturnType<typeof createTheme>;

/** Everything that a theme draws with: its colours, its text styles, and a style group for each screen. */
export function createTheme(colors: ThemeColors) {
  const pieces = createStylePieces(colors);
  return {
    colors,
    /** By the names of the text types. */
    text: pieces.text,
    ...buttons(pieces),
    ...headers(pieces),
    ...layouts(pieces),
    ...overlays(pieces),
    ...pickers(pieces),
    ...kitStyles(pieces),
    ...adProductStyles(pieces),
    ...apexaAgentStyles(pieces),
    ...creditStyles(pieces),
    ...dashboardStyles(pieces),
    ...leadStyles(pieces),
    ...listingPerformanceStyles(pieces),
    ...listingStyles(pieces),
    ...loginStyles(pieces),
    ...notificationStyles(pieces),
    ...onboardingStyles(pieces),
    ...profileStyles(pieces),
    ...promotedListingStyles(pieces),
    ...ratingStyles(pieces),
    ...rewardStyles(pieces),
    ...toolsStyles(pieces),
  };
}
