/*
 * Draws the frame of one insight: a header, the content, a divider and a feedback row, in that
 * order, of which only the content is a fixed part. The looks are built in steps: useCardStyles
 * makes the base from the theme, and createFinalStyles lays the config and then the caller's
 * overrides over it. The style prop goes on the outer view after all of these.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import type { PropsWithChildren, ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { mergeStyles } from '../components/mergeStyles';
import { shouldRenderContent } from '../components/shouldRenderContent';
import { CardBackgroundType } from '../store/presentation';
import { Feedback, type FeedbackProps } from './Feedback';

interface CardProps extends PropsWithChildren {
  header?: CardHeaderProps['header'];
  /**
   * Without a config the card is white and has no border, divider or feedback row.
   */
  config?: {
    showBorder?: boolean;
    /**
     * Also passed on to Feedback, where it decides the fill of the thumbs.
     */
    background?: CardBackgroundType;
    showDivider?: boolean;
    showFeedback?: boolean;
    contentAlignment?: ViewStyle['justifyContent'];
    /**
     * The background is left out because the card hands over its own.
     */
    feedback?: Omit<FeedbackProps, 'background'>;
  };
  /**
   * Changes single parts of the card. Each is laid over the base and what the config adds.
   */
  styles?: CardOverrides;
  /**
   * Comes after looks.card on the outer view, so it wins over styles.card where both set the same
   * thing.
   */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  ref?: Ref<View>;
}

/**
 * A layout alone does not make a header. Without this test an empty header would still take up the
 * card's gap.
 */
const hasHeader = ({ title, subtitle, leftElement, rightElement }: CardHeaderProps['header']) =>
  [title, subtitle, rightElement, leftElement].some(shouldRenderContent);

/** Frames one insight, with a line on which the agent says whether it is right. */
export function Card({
  header,
  config = {},
  styles: overrides = {},
  style,
  accessibilityLabel,
  ref,
  children,
}: CardProps) {
  // The members of config that are not taken out here, showBorder and contentAlignment, reach the
  // styles through the spread below.
  const { background = CardBackgroundType.White, showDivider, showFeedback, feedback } = config;
  const base = useCardStyles();
  // The layout belongs to the header, so it is added to the config here. The divider is not among
  // the results, as no setting changes its looks; its base and override are put together where it
  // is drawn.
  const looks = createFinalStyles(base, overrides, { ...config, headerLayout: header?.layout });
  return (
    <View
      ref={ref}
      accessibilityLabel={accessibilityLabel}
      style={[looks.card, style]}
      {...injectViewId('card-container')}
    >
      {header && hasHeader(header) && <CardHeaderComponent header={header} style={looks.header} />}
      <View style={looks.content} {...injectViewId('card-content')}>
        {children}
      </View>
      {showDivider && (
        <View style={[base.divider, overrides.divider]} {...injectViewId('card-divider')} />
      )}
      {showFeedback && <Feedback background={background} {...feedback} />}
    </View>
  );
}

interface CardHeaderProps {
  /**
   * At least one of the texts or elements has to hold something, or Card leaves the header out.
   */
  header: {
    title?: string;
    subtitle?: string;
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    /**
     * Horizontal if left out. Vertical stacks the parts and stretches them to the full width.
     */
    layout?: 'horizontal' | 'vertical';
  };
  style?: StyleProp<ViewStyle>;
}

function CardHeaderComponent({ header, style }: CardHeaderProps) {
  // The empty default gives SectionHeader the string it requires when there is only a subtitle.
  const { title = '', subtitle, leftElement, rightElement } = header;
  // The middle view is drawn even without texts: it grows to fill the row and so keeps the right
  // element at the far end.
  return (
    <View style={style} {...injectViewId('card-header')}>
      {leftElement && (
        <View style={styles.left} {...injectViewId('card-header-left')}>
          {leftElement}
        </View>
      )}
      <View style={styles.content} {...injectViewId('card-header-content')}>
        {[title, subtitle].some(shouldRenderContent) && (
          <SectionHeader title={title} subtitle={subtitle} />
        )}
      </View>
      {rightElement && (
        <View style={styles.right} {...injectViewId('card-header-right')}>
          {rightElement}
        </View>
      )}
    </View>
  );
}

function SectionHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  // The !! turns an empty subtitle into false, because React Native wants every string, even a
  // bare one, inside a Text.
  return (
    <View style={{ gap: useTessel().spacing('x2') }} {...injectViewId('card-section-header')}>
      <Text role="heading" typography="label/l" {...injectViewId('card-title')}>
        {title}
      </Text>
      {!!subtitle && (
        <Text typography="caption/xs" {...injectViewId('card-subtitle')}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

/**
 * alignSelf works across the direction of the header. In a row the left element sits at the top
 * and the right one at the bottom; in a column they sit at the left and right edges. flexShrink
 * lets a long title wrap instead of pushing the right element out.
 */
const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  content: { flexGrow: 1, flexShrink: 1 },
  right: { alignSelf: 'flex-end' },
});

/**
 * What decides the merged styles: the visual part of the config, with the layout of the header.
 */
interface Looks {
  showBorder?: boolean;
  background?: CardBackgroundType;
  headerLayout?: 'horizontal' | 'vertical';
  contentAlignment?: ViewStyle['justifyContent'];
}

/**
 * The parts a caller may restyle. createFinalStyles covers all but the divider.
 */
type CardPart = 'card' | 'header' | 'content' | 'divider';
type CardOverrides = Partial<Record<CardPart, ViewStyle | ViewStyle[]>>;

/**
 * A hook, as it reads the theme, so it has to run on each render of the card.
 */
function useCardStyles() {
  const { borderRadius, color, spacing } = useTessel();
  // The values of CardBackgroundType are keys here as well, so that base[background] finds the
  // matching style. An undefined entry adds nothing, which leaves a White card with the surface
  // colour of card. Using satisfies checks the styles but keeps the exact keys for that lookup.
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
const createFinalStyles = (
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
