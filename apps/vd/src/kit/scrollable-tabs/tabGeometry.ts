import {
  Animated,
  type DimensionValue,
  I18nManager,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export const OFFSET_X_BEFORE_ARROW_APPEARS = 50;
export const ARROW_SCROLL_DISTANCE = 150;
export const INDICATOR_HEIGHT = 3;
export const MIN_TAB_WDITH = 108;
export const MIN_TAB_HEIGHT = 64;
export const TAB_HORIZONTAL_PADDING = 10;

/** The measured widths of the tabs by the keys of their routes. */
export type TabWidths = Readonly<Record<string, number>>;

interface Strip {
  navigationState: { index: number; routes: readonly { key: string }[] };
  layout: { width: number };
  gap?: number;
  scrollEnabled?: boolean;
  flattenedTabWidth?: DimensionValue;
  tabWidths: TabWidths;
}

export const isRightToLeft = () => I18nManager.getConstants().isRTL;

export const getFlattenedTabWidth = (style: StyleProp<ViewStyle>) =>
  StyleSheet.flatten(style)?.width;

export function getComputedTabWidth(
  index: number,
  layout: Strip['layout'],
  routes: Strip['navigationState']['routes'],
  scrollEnabled: boolean | undefined,
  tabWidths: TabWidths,
  flattenedTabWidth: DimensionValue | undefined,
) {
  if (flattenedTabWidth === 'auto') return tabWidths[routes[index]?.key ?? ''] ?? 0;
  if (typeof flattenedTabWidth === 'number') return flattenedTabWidth;
  const share = Number.parseFloat(String(flattenedTabWidth)); // "25%"
  if (Number.isFinite(share)) return (layout.width * share) / 100;
  return scrollEnabled ? (layout.width / 5) * 2 : layout.width / routes.length;
}

const widthsOf = ({ navigationState, layout, scrollEnabled, ...strip }: Strip) =>
  navigationState.routes.map((_, index, routes) =>
    getComputedTabWidth(
      index,
      layout,
      routes,
      scrollEnabled,
      strip.tabWidths,
      strip.flattenedTabWidth,
    ),
  );

const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);

export const getTabBarWidth = (strip: Strip) =>
  sum(
    widthsOf(strip).map(
      (width, index) =>
        width +
        (width > MIN_TAB_WDITH ? 2 * TAB_HORIZONTAL_PADDING : 0) +
        (index > 0 ? (strip.gap ?? 0) : 0),
    ),
  );

export const getMaxScrollDistance = (tabBarWidth: number, layoutWidth: number) =>
  tabBarWidth - layoutWidth;

/** How far the strip scrolls to have the selected tab in its middle. */
export function getScrollAmount(strip: Strip) {
  const { layout, navigationState, gap = 0 } = strip;
  const { index: selected } = navigationState;
  const centre = sum(
    widthsOf(strip)
      .slice(0, selected + 1)
      .map((width, index) => (width + gap) / (index === selected ? 2 : 1)),
  );
  const distance = centre - layout.width / 2;
  if (!distance) return 0;

  const furthest = getMaxScrollDistance(getTabBarWidth(strip), layout.width);
  const amount = Math.max(Math.min(distance, furthest), 0);
  return isRightToLeft() ? furthest - amount : amount;
}

/** Moves what is drawn over the strip along with it. */
export const getTranslateX = (scrollAmount: Animated.Value, maxScrollDistance: number) =>
  isRightToLeft()
    ? Animated.subtract(maxScrollDistance, scrollAmount)
    : Animated.multiply(scrollAmount, -1);
