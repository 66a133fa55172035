import { Icon } from '@tessel/icon';
import { StarFill, StarOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  value?: number;
  max?: number;
}

/** A rating in whole stars. */
export function Rating({ value, max = 5, style, ...view }: Props) {
  const { spacing } = useTessel();
  const size = spacing('x4');
  const filled = Math.round(value ?? 0);
  const stars = value === undefined ? [] : Array.from({ length: max }, (_, index) => index + 1);
  return (
    <View
      testID="rating"
      accessible={value !== undefined}
      accessibilityLabel={value === undefined ? undefined : `${Math.min(filled, max)}/${max}`}
      {...view}
      style={[styles.row, { gap: spacing('x1') }, style]}
    >
      {stars.map((star) => (
        <Icon
          key={star}
          icon={star <= filled ? StarFill : StarOutline}
          color="icon/brand/gold"
          width={size}
          height={size}
          testID={`star-${star}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
