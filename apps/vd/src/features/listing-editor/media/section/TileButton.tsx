import { type IconName, Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { MenuEntry } from '@vd/base/overlays/menuContext';
import { useMenu } from '@vd/base/overlays/overlays';
import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useRef } from 'react';
import type { View } from 'react-native';

interface TileButtonProps
  extends Pick<TouchableProps, 'id' | 'accessibilityLabel' | 'onPress' | 'ref'> {
  icon: IconName;
}

/** A button in the corner of a picture. */
export function TileButton({ icon, ...touchable }: TileButtonProps) {
  const { button } = useButtonStyles();
  return (
    <Touchable {...touchable} accessibilityRole="button" hitSlop={6} style={button.container}>
      <IconDeskora name={icon} style={button.icon} />
    </Touchable>
  );
}

interface TileMenuProps {
  id: string;
  /** What the picture is called. */
  name: string;
  /** Empty ones are left out. */
  entries: () => (MenuEntry | false)[];
}

/** Opens what can be done with a picture. */
export function TileMenu({ id, name, entries }: TileMenuProps) {
  const { formatMessage } = useLocalize();
  const menu = useMenu();
  const anchor = useRef<View>(null);
  return (
    <TileButton
      ref={anchor}
      id={id}
      icon={Icons.DotsMore}
      accessibilityLabel={`${formatMessage({ id: 'kit.more_options' })}: ${name}`}
      onPress={() => menu.show(anchor, entries())}
    />
  );
}

const useButtonStyles = themedStyles(({ colors, icon, ...box }) =>
  styleGroups({
    button: {
      container: {
        ...box.middle,
        position: 'absolute',
        top: 4,
        right: 4,
        width: 32,
        height: 32,
        borderRadius: 16,
        backgroundColor: colors.black50,
      },
      icon: icon(16, colors.white),
    },
  }),
);
