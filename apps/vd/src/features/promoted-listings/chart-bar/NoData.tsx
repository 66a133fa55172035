import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

export function NoData({ text = 'No data' }: { text?: string }) {
  const { chartBar } = useTheme();
  return (
    <View style={chartBar.noDataContainer}>
      <Text style={chartBar.noDataText}>{text}</Text>
    </View>
  );
}
