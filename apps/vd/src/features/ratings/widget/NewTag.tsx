import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export function NewTag() {
  const { ratingWidget } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={ratingWidget.newTag} {...injectViewId('new-tag')}>
      <Text type={Text.types.Tag}>{formatMessage({ id: 'common.new' })}</Text>
    </View>
  );
}
