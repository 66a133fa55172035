import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  icon?: TesselIcon;
  title: string;
  description: string;
  descriptionColor?: ColorToken;
}

/** Says what a part of the service is good for. */
export function ServiceOverview({ icon, title, description, descriptionColor }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      {icon && (
        <Surface
          backgroundColor="fill/neutral/primary"
          borderRadius="full"
          style={{ padding: spacing('x2') }}
        >
          <Icon icon={icon} width={24} height={24} />
        </Surface>
      )}
      <View style={styles.texts}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s" color={descriptionColor}>
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
});
