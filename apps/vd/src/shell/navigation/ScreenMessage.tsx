import { NavigationContext } from '@react-navigation/native';
import { Button } from '@vd/kit/button';
import { Toolbar } from '@vd/kit/headers';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface Props {
  /** Keys of texts. */
  title: string;
  description?: string;
  action: string;
  onAction: () => void;
}

/** Stands in the place of a screen that has nothing to show. */
export function ScreenMessage({ title, description, action, onAction }: Props) {
  const { formatMessage } = useLocalize();
  const { base, emptyState } = useTheme();
  const canGoBack = useContext(NavigationContext)?.canGoBack();
  return (
    <SafeAreaView style={base.container}>
      {canGoBack && <Toolbar />}
      <View style={emptyState.container}>
        <Text type="h3" style={emptyState.title}>
          {formatMessage({ id: title })}
        </Text>
        {description && (
          <Text type="bodyRegular2" style={emptyState.description}>
            {formatMessage({ id: description })}
          </Text>
        )}
        <Button
          type={Button.types.Bordered}
          title={{ name: formatMessage({ id: action }) }}
          onPress={onAction}
        />
      </View>
    </SafeAreaView>
  );
}
