import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Touchable } from '@vd/kit/touchable/Touchable';

/** Puts news away until the app is launched again. */
export function DismissButton({ layoutName = '' }: { layoutName?: string }) {
  const { dashboard } = useStore();
  const { dismissButton } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      aria-label={formatMessage({ id: 'kit.close' })}
      hitSlop={8}
      style={dismissButton.container}
      onPress={() => dashboard.onDismissWidget(layoutName)}
    >
      <IconDeskora name={IconDeskora.icons.Close} style={dismissButton.icon} />
    </Touchable>
  );
}
