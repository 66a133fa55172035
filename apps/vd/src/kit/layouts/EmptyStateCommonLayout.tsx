import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

export interface EmptyStateCommonLayoutProps {
  id?: string;
  title: string;
  description?: string;
  ctaTitle?: string;
  onPress?: () => void;
}

/** Says that there is nothing yet, and where to begin. */
export function EmptyStateCommonLayout({
  id,
  title,
  description,
  ctaTitle,
  onPress,
}: EmptyStateCommonLayoutProps) {
  const { emptyState } = useTheme();
  const idOf = (part: string) => id && `${id}-${part}`;
  return (
    <View style={emptyState.container} {...injectViewId(idOf('container'))}>
      <IconDeskora id={idOf('icon')} name={IconDeskora.icons.Mail} style={emptyState.icon} />
      <Text id={idOf('title')} type={Text.types.SubHeading} style={emptyState.title}>
        {title}
      </Text>
      {!!description && (
        <Text id={idOf('description')} type={Text.types.SubText1} style={emptyState.description}>
          {description}
        </Text>
      )}
      {!!ctaTitle && (
        <Touchable id={idOf('cta')} onPress={onPress} style={emptyState.ctaContainer}>
          <Text id={idOf('cta-title')} type={Text.types.Button} style={emptyState.ctaTitle}>
            {ctaTitle}
          </Text>
          <IconDeskora
            id={idOf('arrow-right-icon')}
            name={IconDeskora.icons.ArrowRight}
            style={emptyState.ctaIcon}
          />
        </Touchable>
      )}
    </View>
  );
}
