import { useTessel } from '@tessel/theme';
import type { StyleProp, ViewStyle } from 'react-native';
import { mergeStyles } from '../components';
import { CardBackgroundType } from '../store/presentation';

interface Looks {
  showBorder?: boolean;
  background?: CardBackgroundType;
  headerLayout?: 'horizontal' | 'vertical';
  contentAlignment?: ViewStyle['justifyContent'];
}

type CardPart = 'card' | 'header' | 'content' | 'divider';
export type CardOverrides = Partial<Record<CardPart, ViewStyle | ViewStyle[]>>;

export function useCardStyles() {
  const { borderRadius, color, spacing } = useTessel();
  return {
    card: {
      backgroundColor: color('surface'),
      borderRadius: borderRadius('large'),
      padding: spacing('x4'),
      gap: spacing('x4'),
    },
    header: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
      gap: spacing('x3'),
    },
    verticalHeader: { flexDirection: 'column', alignItems: 'stretch' },
    content: { gap: spacing('x6') },
    divider: { height: 1, alignSelf: 'stretch', backgroundColor: color('fill/neutral/tertiary') },
    border: { borderWidth: 1, borderColor: color('fill/neutral/tertiary') },
    [CardBackgroundType.Grey]: { backgroundColor: color('fill/neutral/primary') },
    [CardBackgroundType.Surface]: { backgroundColor: color('surface') },
    [CardBackgroundType.White]: undefined,
    [CardBackgroundType.Transparent]: undefined,
  } satisfies Record<string, ViewStyle | undefined>;
}

/** What the caller says comes last. */
export const createFinalStyles = (
  base: ReturnType<typeof useCardStyles>,
  overrides: CardOverrides,
  {
    showBorder = false,
    background = CardBackgroundType.White,
    headerLayout = 'horizontal',
    contentAlignment = 'flex-start',
  }: Looks,
): Record<Exclude<CardPart, 'divider'>, StyleProp<ViewStyle>> => ({
  card: mergeStyles(base.card, base[background], showBorder && base.border, overrides.card),
  header: mergeStyles(
    base.header,
    headerLayout === 'vertical' && base.verticalHeader,
    overrides.header,
  ),
  content: mergeStyles(base.content, { justifyContent: contentAlignment }, overrides.content),
});
