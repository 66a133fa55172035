import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

interface SelectionRowItem {
  title?: string;
  description?: string;
}

export interface SelectionRowLayoutProps extends SelectionRowItem, PropsWithChildren {
  id?: string;
  /** In place of one title and its description. */
  items?: readonly SelectionRowItem[];
  addTitle?: string;
  onAddPress?: () => void;
  isLast?: boolean;
}

/** What has been chosen, with the way to choose or change it. */
export function SelectionRowLayout({
  id,
  title,
  description,
  items = [{ title, description }],
  addTitle,
  onAddPress,
  isLast,
  children,
}: SelectionRowLayoutProps) {
  const { selectionRow } = useTheme();
  return (
    <View
      style={[selectionRow.container, isLast && selectionRow.lastContainer]}
      {...injectViewId(id)}
    >
      <View style={selectionRow.row}>
        <View style={selectionRow.items}>
          {items.map((item) => (
            <View key={item.title}>
              <Text type={Text.types.BodyRegular2}>{item.title}</Text>
              {!!item.description && <Text type={Text.types.BodyBold2}>{item.description}</Text>}
            </View>
          ))}
        </View>
        {!!addTitle && (
          <Touchable
            id={id && `${id}-cta`}
            accessibilityRole="button"
            accessibilityLabel={title && `${addTitle}: ${title}`}
            hitSlop={12}
            onPress={onAddPress}
          >
            <Text type={Text.types.Button}>{addTitle}</Text>
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}
