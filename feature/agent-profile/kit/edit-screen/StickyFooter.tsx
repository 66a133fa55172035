import { Button, type ButtonProps } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EditTheme } from './EditTheme';

/** A button of the footer; no two of one footer have the same title. */
export type FooterItem = Omit<ButtonProps, 'children'> & { title: string };

interface Props {
  items?: FooterItem[];
  theme?: EditTheme;
  itemsDirection?: 'row' | 'column';
}

const padding = 10;

function textColor({ type }: FooterItem, theme: EditTheme): ColorToken {
  return type === 'secondary' && theme === 'light'
    ? 'text/static/secondary'
    : 'text/static/primary';
}

/** The actions of a screen, always in sight. */
export function StickyFooter({ items = [], theme = 'light', itemsDirection = 'row' }: Props) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  if (items.length === 0) return null;

  const isDark = theme === 'dark';
  return (
    <Surface
      borderTopWidth={1}
      borderColor={isDark ? 'border/static/secondary' : 'border/active/secondary'}
      backgroundColor={isDark ? 'border/static/secondary' : 'border/static/primary'}
      style={{
        paddingTop: padding,
        paddingBottom: padding + bottom,
        paddingHorizontal: spacing('x6'),
      }}
    >
      <View style={{ flexDirection: itemsDirection, gap: spacing('x4') }}>
        {items.map((item) => (
          <Button
            key={item.title}
            // Its usual border is as dark as the bar.
            {...(isDark && item.type === 'secondary' && { borderColor: 'border/static/primary' })}
            {...item}
            style={[itemsDirection === 'row' && styles.sharing, item.style]}
          >
            <Button.Text {...(!item.disabled && { color: textColor(item, theme) })}>
              {item.title}
            </Button.Text>
          </Button>
        ))}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({ sharing: { flex: 1 } });
