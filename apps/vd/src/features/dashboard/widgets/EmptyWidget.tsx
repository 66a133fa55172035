import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

interface Props {
  id?: string;
  /** Its style group in the theme. */
  look:
    | 'subscriptionEmptyStyle'
    | 'listingCountEmptyStyle'
    | 'insightEmptyStyle'
    | 'announcementEmptyStyle'
    | 'leadManagementEmptyStyle';
  icon: IconName;
  title?: string;
  subTitle?: string;
  button?: { title?: string; icon?: IconName; onPress: () => void };
}

/** Stands in the place of a widget that has nothing to show yet, with a way to begin. */
export function EmptyWidget({ id, look, icon, title, subTitle, button }: Props) {
  const styles = useTheme()[look];
  return (
    <View style={styles.container} {...injectViewId(id)}>
      <IconDeskora name={icon} style={styles.icon} />
      <Text type={Text.types.SubHeading} role="heading" style={styles.title}>
        {title}
      </Text>
      {!!subTitle && (
        <Text type={Text.types.SectionLabel} style={styles.title}>
          {subTitle}
        </Text>
      )}
      {button && (
        <Button
          id={id && `${id}.cta`}
          type={Button.types.Bordered}
          size={Button.sizes.Small}
          title={{ name: button.title ?? '' }}
          icon={button.icon && { name: button.icon }}
          onPress={button.onPress}
        />
      )}
    </View>
  );
}
