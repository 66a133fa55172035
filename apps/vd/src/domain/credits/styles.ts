import { Colors } from '@vd/base/theme/Colors';
import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const creditStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    adCredits: {
      container: box.screen,
      content: { ...box.content, gap: 16 },
      balance: { gap: 4 },
      pack: { ...box.card, ...box.row, gap: 12 },
      packText: { flex: 1, gap: 4 },
      header: { ...box.row, gap: 8, paddingHorizontal: 16, paddingTop: 16 },
      tag: { ...box.tag, backgroundColor: colors.warningMuted, color: colors.textPrimary },
      message: { paddingHorizontal: 16, paddingVertical: 12 },
    },
    adCreditsPending: {
      container: { backgroundColor: Colors.purpleLightest, borderColor: Colors.purpleLighter },
      text: { color: Colors.purpleDark },
    },
    adCreditsFailed: {
      container: { backgroundColor: Colors.seashellPeach, borderColor: Colors.romantic },
      text: { color: Colors.orangeDark },
    },
  });

export const useCreditStyles = themedStyles(creditStyles);
