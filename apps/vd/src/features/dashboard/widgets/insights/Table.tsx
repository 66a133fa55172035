import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { ItemTableBody, type TableProps } from './ItemTableBody';

const columns = ['type', 'demand', 'supply'];

export function Table(row: TableProps) {
  const { insightStyle } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={insightStyle.container}>
      <View style={insightStyle.headerRow}>
        {columns.map((column) => (
          <Text key={column} type={Text.types.H3} style={insightStyle.cell}>
            {formatMessage({ id: `insight.table.${column}` })}
          </Text>
        ))}
      </View>
      <ItemTableBody {...row} />
    </View>
  );
}
