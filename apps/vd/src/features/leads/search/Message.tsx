import { Text } from '@tessel/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

/** Says what can be searched for. */
export function Message() {
  const { formatMessage } = useLocalize();
  const { leadsSearchMessage } = useTheme();
  return (
    <View style={leadsSearchMessage.container}>
      <Text typography="label/m" style={leadsSearchMessage.text}>
        {formatMessage({ id: 'lead.search.enhanced_property_search.title' })}
      </Text>
      <Text typography="body/xs" color="text/active/secondary" style={leadsSearchMessage.text}>
        {formatMessage({ id: 'lead.search.enhanced_property_search.desc' })}
      </Text>
    </View>
  );
}
