import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export function NoData({ text = 'No data' }: { text?: string }) {
  const { chartBar } = useTheme();
  return (
    <View style={chartBar.noDataContainer}>
      <Text style={chartBar.noDataText}>{text}</Text>
    </View>
  );
}
