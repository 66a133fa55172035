import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';

const { MinusCircled, PlusCircledOutlined } = IconDeskora.icons;

const directions = {
  decrease: { icon: MinusCircled, label: 'kit.decrease' },
  increase: { icon: PlusCircledOutlined, label: 'kit.increase' },
} as const;

interface StepButtonProps extends Pick<TouchableProps, 'onPress' | 'disabled'> {
  id?: string;
  direction: keyof typeof directions;
}

export function StepButton({ id, direction, ...touchable }: StepButtonProps) {
  const { stepper } = useTheme();
  const { formatMessage } = useLocalize();
  const { icon, label } = directions[direction];
  return (
    <Touchable
      {...touchable}
      id={id && `${id}-${direction}`}
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: label })}
      style={stepper.button}
    >
      <IconDeskora name={icon} style={[stepper.icon, touchable.disabled && stepper.disabledIcon]} />
    </Touchable>
  );
}
