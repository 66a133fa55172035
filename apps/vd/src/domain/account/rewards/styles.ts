import { styleGroups } from '@vd/base/theme/styleGroups';
import type { StylePieces } from '@vd/base/theme/stylePieces';
import { themedStyles } from '@vd/base/theme/themedStyles';

const rewardStyles = ({ colors, text, ...box }: StylePieces) => {
  const tier = (backgroundColor: string, rowColor = backgroundColor) =>
    ({
      containerContent: { ...box.card, gap: 8, borderColor: backgroundColor, backgroundColor },
      title: { ...text.h3, color: colors.white },
      rowIcon: { width: 20, height: 20, color: rowColor },
    }) as const;

  return {
    allyloopRewards: {
      ...styleGroups({
        common: {
          container: box.screen,
          contentContainer: { ...box.content, gap: 16 },
          tier: { ...box.row, gap: 8 },
          points: { ...text.bodyBold2, color: colors.white },
          line: { ...box.line, backgroundColor: colors.white, opacity: 0.4 },
          description: { ...text.bodyRegular2, color: colors.white },
        },
      }).common,
      ELITE: tier(colors.shuttleGray),
      SILVER: tier(colors.emperor, colors.gray),
      // Darker than the gold of the palette: white text has to be readable on it.
      GOLD: tier('#996926', colors.lightGold),
      PLATINUM: tier(colors.teal),
      TITANIUM: tier(colors.purpleDark, colors.purple),
      SOLITAIRE: tier(colors.stiletto),
      BLACK: tier(colors.black, colors.textPrimary),
    },
  };
};

export const useRewardStyles = themedStyles(rewardStyles);
