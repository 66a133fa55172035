import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const onboardingStyles = ({ colors, icon, ...box }: StylePieces) =>
  styleGroups({
    onboarding: {
      skip: { alignSelf: 'flex-end', margin: 8 },
      slide: { ...box.middle, gap: 16, padding: 32 },
      picture: {
        ...box.middle,
        width: 176,
        height: 176,
        marginBottom: 24,
        borderRadius: 88,
        backgroundColor: colors.negativeMuted,
      },
      icon: icon(80, colors.primary),
      text: { textAlign: 'center' },
      footer: { gap: 24, padding: 24 },
    },
  });
