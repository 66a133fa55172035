import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useSlideUpAnimation } from '@vd/kit/useSlideUpAnimation';
import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

export interface BottomViewProps extends PropsWithChildren {
  isExpandedFooter?: boolean;
  renderCollapsedContent?: () => ReactNode;
  renderExpandedContent?: () => ReactNode;
  /** Told of the height after every layout. */
  getHeightView?: (height: number) => void;
}

/** A footer that shows less or more, each sliding up as it comes. */
export function BottomView({
  isExpandedFooter = false,
  renderCollapsedContent,
  renderExpandedContent,
  getHeightView,
  children,
}: BottomViewProps) {
  const renderContent = isExpandedFooter ? renderExpandedContent : renderCollapsedContent;
  return (
    <View
      style={[useTheme().bottomView.container, styles.column]}
      onLayout={({ nativeEvent }) => getHeightView?.(nativeEvent.layout.height)}
    >
      {renderContent && <SlidingUp key={String(isExpandedFooter)}>{renderContent()}</SlidingUp>}
      {children}
    </View>
  );
}

function SlidingUp({ children }: PropsWithChildren) {
  const { onAppear, animationStyle } = useSlideUpAnimation();
  useEffect(() => onAppear().start(), [onAppear]);
  return <Animated.View style={animationStyle}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ column: { flexDirection: 'column', alignItems: 'stretch' } });
