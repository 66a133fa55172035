import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface FilterLayoutProps extends PropsWithChildren {
  /** Of the button. */
  id?: string;
  /** Unless the sheet has it in its head. */
  title?: string;
  onButtonPress?: () => void;
}

/** What a sheet with a filter shows, down to the button that applies it. */
export function FilterLayout({ id, title, onButtonPress, children }: FilterLayoutProps) {
  const { filterLayout } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <View style={filterLayout.container}>
      {!!title && (
        <Text type={Text.types.SubHeading} style={filterLayout.title}>
          {title}
        </Text>
      )}
      {children}
      <Button
        id={id}
        size={Button.sizes.Large}
        isPrimary
        title={{ name: formatMessage({ id: 'listings.apply_filter' }) }}
        onPress={onButtonPress}
        style={[filterLayout.button, { marginBottom: bottom / 2 }]}
      />
    </View>
  );
}
