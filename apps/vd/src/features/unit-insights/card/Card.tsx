import { injectViewId } from '@vd/kit/test-ids';
import type { PropsWithChildren, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { shouldRenderContent } from '../components';
import { CardBackgroundType } from '../store/presentation';
import { CardHeaderComponent, type CardHeaderProps } from './CardHeaderComponent';
import { type CardOverrides, createFinalStyles, useCardStyles } from './cardStyles';
import { Feedback, type FeedbackProps } from './Feedback';

interface CardProps extends PropsWithChildren {
  header?: CardHeaderProps['header'];
  config?: {
    showBorder?: boolean;
    background?: CardBackgroundType;
    showDivider?: boolean;
    showFeedback?: boolean;
    contentAlignment?: ViewStyle['justifyContent'];
    feedback?: Omit<FeedbackProps, 'background'>;
  };
  styles?: CardOverrides;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  ref?: Ref<View>;
}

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
  const { background = CardBackgroundType.White, showDivider, showFeedback, feedback } = config;
  const base = useCardStyles();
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
