import { NavigationContext } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { useContext } from 'react';
import { View } from 'react-native';

interface Props {
  /** Keys of texts. */
  title: string;
  description?: string;
  /** Draws the screen anew. */
  retry?: () => void;
}

/** Stands in the place of a screen that has nothing to show, and leads back. */
export function ScreenMessage({ title, description, retry }: Props) {
  const { formatMessage } = useLocalize();
  const { base, emptyState } = useTheme();
  const navigation = useContext(NavigationContext);
  return (
    <View style={[base.container, emptyState.container]}>
      <Text role="heading" type="h3" style={emptyState.title}>
        {formatMessage({ id: title })}
      </Text>
      {description && (
        <Text type="bodyRegular2" style={emptyState.description}>
          {formatMessage({ id: description })}
        </Text>
      )}
      {retry && <Button title={{ name: formatMessage({ id: 'common.retry' }) }} onPress={retry} />}
      {navigation?.canGoBack() && (
        <Button
          type={Button.types.Bordered}
          title={{ name: formatMessage({ id: 'common.back' }) }}
          onPress={navigation.goBack}
        />
      )}
    </View>
  );
}
