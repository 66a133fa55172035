import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { ChevronRightSmallFill } from '@tessel/icons';
import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { surfaceBackgroundColor } from './surfaceBackgroundColor';

export interface HorizontalListItemProps extends Pick<SurfacePressableProps, 'onPress'> {
  title: string;
  displayValue?: string;
  id?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field of a form that is chosen elsewhere. */
export function HorizontalListItem({
  title,
  displayValue,
  onPress,
  id = 'horizontal-list-item',
  style,
}: HorizontalListItemProps) {
  const { spacing } = useTessel();
  return (
    <>
      <Surface.Pressable
        {...injectViewId(id)}
        backgroundColor={surfaceBackgroundColor}
        onPress={onPress}
        style={[
          styles.row,
          { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x5') },
          style,
        ]}
      >
        <Text typography="label/m" style={styles.title}>
          {title}
        </Text>
        <Text typography="body/xs" numberOfLines={2} style={styles.value}>
          {displayValue}
        </Text>
        <Icon icon={ChevronRightSmallFill} />
      </Surface.Pressable>
      <Divider style={{ width: 'auto', marginHorizontal: spacing('x4') }} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexGrow: 1, flexShrink: 1 },
  value: { flexShrink: 1, marginLeft: 8, textAlign: 'right' },
});
