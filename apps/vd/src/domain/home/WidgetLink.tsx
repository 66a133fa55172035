import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';

interface Props {
  id?: string;
  label?: string;
  onPress: () => void;
}

/** Leads from a widget to the whole of what it shows. */
export function WidgetLink({ id, label, onPress }: Props) {
  const { cardStyle } = useTheme();
  return (
    <Touchable id={id} role="link" hitSlop={12} style={cardStyle.link} onPress={onPress}>
      <Text style={cardStyle.linkText}>{label}</Text>
      <IconDeskora name={IconDeskora.icons.ChevronRight} style={cardStyle.linkIcon} />
    </Touchable>
  );
}
