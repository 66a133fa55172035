import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';

interface Props {
  id: string;
  title: string;
  isSelected: boolean;
  /** A tick says that further options can be chosen beside this one. */
  hasTick: boolean;
  onPress: () => void;
}

export function FilterChip({ id, title, isSelected, hasTick, onPress }: Props) {
  const { toggleButtonGroup: styles, filterPage } = useTheme();
  return (
    <Touchable
      id={id}
      accessibilityRole={hasTick ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.button, filterPage.chip, isSelected && styles.activeButton]}
    >
      {isSelected && hasTick && (
        <IconDeskora name={IconDeskora.icons.Check} style={filterPage.tick} />
      )}
      <Text type={Text.types.Button2} style={isSelected && styles.activeTitle}>
        {title}
      </Text>
    </Touchable>
  );
}
