import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Children, isValidElement, type PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface ColumnsLayoutProps extends PropsWithChildren {
  numColumns?: number;
  /** Leaves every cell as wide as its content. */
  noFlex?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A grid. What draws nothing takes no place in it. */
export function ColumnsLayout({
  numColumns = 2,
  noFlex = false,
  containerStyle,
  children,
}: ColumnsLayoutProps) {
  const { columnsLayout } = useTheme();
  const cells = Children.toArray(children).filter((child) => isValidElement(child));
  return (
    <View style={containerStyle}>
      {mapChildsPerColumns(cells, numColumns).map((row) => (
        <View key={`row-${row[0]?.key}`} style={columnsLayout.rowContainer}>
          {row.map((cell) => (
            <View key={cell.key} style={[columnsLayout.cell, !noFlex && { flex: 1 / numColumns }]}>
              {cell}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/** Cuts a list into rows, the last of which may be shorter. */
const mapChildsPerColumns = <Child,>(children: readonly Child[], numColumns: number) =>
  Array.from({ length: Math.ceil(children.length / numColumns) }, (_, row) =>
    children.slice(row * numColumns, (row + 1) * numColumns),
  );
