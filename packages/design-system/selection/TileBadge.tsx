import { BadgeSmall } from '@tessel/badge';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** A mark at the end of a tile's line. */
export function TileBadge({
  disabled,
  style,
  children,
  ...row
}: ViewProps & { disabled?: boolean }) {
  const { color } = useTessel();
  return (
    <View {...row} style={[styles.row, style]}>
      {disabled ? (
        <BadgeSmall
          type="secondary"
          backgroundColor="fill/inactive/primary"
          borderColor="border/inactive/primary"
        >
          <BadgeSmall.Text style={{ color: color('text/inactive/tertiary') }}>
            {children}
          </BadgeSmall.Text>
        </BadgeSmall>
      ) : (
        <BadgeSmall type="primary" backgroundColor="fill/success/secondary">
          <BadgeSmall.Text style={{ color: color('text/success/tertiary') }}>
            {children}
          </BadgeSmall.Text>
        </BadgeSmall>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });
