import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { View } from 'react-native';

export interface SettingProps extends Pick<ViewProps, 'onLayout'> {
  /** Explains promoted listings. */
  navigateFaq: () => void;
}

interface Props extends SettingProps, PropsWithChildren {
  title: string;
  description: string;
  faqId?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One of the things that an agent decides on for a campaign. */
export function SettingSection({
  title,
  description,
  faqId,
  navigateFaq,
  onLayout,
  containerStyle,
  children,
}: Props) {
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  return (
    <View onLayout={onLayout} style={[styles.section, containerStyle]}>
      <View style={styles.heading}>
        <Text role="heading" type={Text.types.H5} style={styles.title}>
          {title}
        </Text>
        <Touchable
          id={faqId}
          accessibilityRole="button"
          accessibilityLabel={formatMessage({ id: 'promote_listing.faq.about' }, { title })}
          hitSlop={12}
          onPress={navigateFaq}
        >
          <IconDeskora name={IconDeskora.icons.HelpArticle} style={styles.icon} />
        </Touchable>
      </View>
      <Text type={Text.types.SectionLabel}>{description}</Text>
      {children}
    </View>
  );
}

const useStyles = themedStyles(({ card, row, colors, icon }) => ({
  section: { ...card, gap: 8 },
  heading: { ...row, gap: 8 },
  title: { flexShrink: 1 },
  icon: icon(20, colors.textThird),
}));
