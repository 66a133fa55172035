import { themedStyles } from '@vd/base/theme/themedStyles';

/** The quiet page on which the cards about a campaign lie. */
export const useCampaignPage = themedStyles(({ screen, content, colors }) => ({
  screen: { ...screen, backgroundColor: colors.backgroundMuted },
  content: { ...content, gap: 12 },
}));
