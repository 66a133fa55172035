import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const apexaAgentStyles = ({ colors, ...box }: StylePieces) =>
  styleGroups({
    apexaAgentOnboarding: {
      introContainer: box.screen,
      introContentContainer: { ...box.centered, gap: 24, padding: 24 },
      titleContainer: { gap: 8, alignItems: 'center' },
      introImage: { width: '100%', height: 260 },
      introFooterContainer: { ...box.spread, padding: 16 },
      introLeftButtonText: { color: colors.textThird },
      introRightButtonText: { color: colors.white },
    },
  });

export const useApexaAgentStyles = themedStyles(apexaAgentStyles);
