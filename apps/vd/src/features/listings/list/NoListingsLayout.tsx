import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

interface Props {
  id: string;
  title: string;
  description: string;
  ctaTitle: string;
  onPress: () => void;
  withPlusIcon?: boolean;
}

/** Stands in the place of listings, and leads on. */
export function NoListingsLayout({
  id,
  title,
  description,
  ctaTitle,
  onPress,
  withPlusIcon = true,
}: Props) {
  const { noListings } = useTheme();
  return (
    <View style={noListings.container} {...injectViewId(`${id}-container`)}>
      <IconDeskora name={IconDeskora.icons.Listings} style={noListings.icon} />
      <Text id={`${id}-title`} role="alert" type={Text.types.SubHeading} style={noListings.title}>
        {title}
      </Text>
      <Text id={`${id}-description`} type={Text.types.ParaRegular1} style={noListings.description}>
        {description}
      </Text>
      <Button
        id={`${id}-cta`}
        type={Button.types.Bordered}
        icon={withPlusIcon ? { name: IconDeskora.icons.OutlinePlus } : undefined}
        title={{ name: ctaTitle }}
        onPress={onPress}
      />
    </View>
  );
}
