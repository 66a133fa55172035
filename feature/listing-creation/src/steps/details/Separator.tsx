import { Divider } from '@tessel/divider';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';

export function Separator() {
  const { spacing } = useTessel();
  return (
    // The field above it has left as much room already.
    <View style={{ marginTop: -spacing('x6') }}>
      <Divider style={{ marginVertical: spacing('x6') }} />
    </View>
  );
}
