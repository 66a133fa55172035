import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface LoadingContentProps {
  id?: string;
  style?: StyleProp<ViewStyle>;
  title?: string;
  withTitle?: boolean;
}

/** Stands in the place of content that is still being fetched. */
export function LoadingContent({ id, style, title, withTitle = true }: LoadingContentProps) {
  const { loadingContent, colors } = useTheme();
  return (
    <View style={[loadingContent.container, style]} {...injectViewId(id)}>
      <Loader size="large" color={colors.indicator} />
      {withTitle && !!title && (
        <Text type={Text.types.BodyRegular3} id={id && `${id}-title`}>
          {title}
        </Text>
      )}
    </View>
  );
}
