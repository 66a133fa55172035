import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const onboardingStyles = ({ colors, icon, ...box }: StylePieces) =>
  styleGroups({
    onboarding: {
      container: { flex: 1, overflow: 'hidden' },
      header: { ...box.row, minHeight: 48, paddingHorizontal: 8 },
      gap: { flex: 1 },
      strip: { flex: 1, flexDirection: 'row' },
      slide: { ...box.middle, gap: 12, paddingHorizontal: 32 },
      picture: { flexShrink: 1, width: '100%', maxWidth: 360, marginBottom: 24 },
      text: { textAlign: 'center' },
      footer: { gap: 24, padding: 24 },
    },
    carousel: {
      container: box.screen,
      title: { textAlign: 'center' },
      footer: { gap: 24, padding: 24 },
      turn: { ...box.row, justifyContent: 'center', gap: 24 },
      arrow: icon(20),
      leftArrow: { transform: [{ scaleX: -1 }] },
      disabledArrow: { color: colors.textDisable, opacity: 0.5 },
    },
  });

export const useOnboardingStyles = themedStyles(onboardingStyles);
