import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';

/** Puts news away until the app is launched again. */
export function DismissButton({ layoutId = '' }: { layoutId?: string }) {
  const { dashboard } = useStore();
  const { dismissButton } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      aria-label={formatMessage({ id: 'kit.close' })}
      hitSlop={8}
      style={dismissButton.container}
      onPress={() => dashboard.onDismissWidget(layoutId)}
    >
      <IconDeskora name={IconDeskora.icons.Close} style={dismissButton.icon} />
    </Touchable>
  );
}
