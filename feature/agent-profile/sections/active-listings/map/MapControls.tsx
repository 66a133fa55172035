import { RoundButton } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import type { MapControl } from './useMapControls';

interface Props {
  controls?: MapControl[];
  style?: StyleProp<ViewStyle>;
}

export function MapControls({ controls, style }: Props) {
  const gap = useTessel().spacing('x3');
  const translate = useAgentsTranslation();
  if (!controls) return null;
  return (
    <View style={[styles.column, { gap }, style]}>
      {controls.map(({ id, icon: Icon, onPress }) => (
        <RoundButton
          key={id}
          type="primary"
          onPress={onPress}
          accessibilityLabel={translate(`map_${id.replace('-', '_')}`)}
        >
          <Icon />
        </RoundButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', justifyContent: 'center' } });
