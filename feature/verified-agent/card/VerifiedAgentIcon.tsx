import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

interface Props {
  icon: TesselIcon;
  iconSize?: number;
  backgroundColor?: ColorToken;
  testID?: string;
}

export function VerifiedAgentIcon({
  icon,
  iconSize = 16,
  backgroundColor = 'fill/brand/blue',
  testID,
}: Props) {
  const { spacing } = useTessel();
  return (
    <Surface
      testID={testID}
      backgroundColor={backgroundColor}
      borderRadius="large"
      style={[styles.box, { padding: spacing('x1'), marginBottom: spacing('x2') }]}
    >
      <Icon icon={icon} color="icon/active/tertiary" width={iconSize} height={iconSize} />
    </Surface>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'flex-start' } });
