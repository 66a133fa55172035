import { Text, type TextProps } from '@tessel/text';
import type { StyleProp, TextStyle } from 'react-native';

export interface BoldParsedTextProps {
  /** What stands between <b> and </b> is bold. */
  children: string;
  typography: TextProps['typography'];
  boldWeight?: TextStyle['fontWeight'];
  style?: StyleProp<TextStyle>;
  dataAutomationId?: string;
}

export const BoldParsedText = ({
  children,
  typography,
  boldWeight,
  style,
  dataAutomationId,
}: BoldParsedTextProps) => (
  <Text typography={typography} style={style} testID={`test-${dataAutomationId}`}>
    {children.split(/<\/?b>/).map((run, index) => {
      const isBold = index % 2 === 1;
      return (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place only
          key={index}
          typography={isBold ? 'label/m' : typography}
          style={isBold && { fontWeight: boldWeight }}
        >
          {run}
        </Text>
      );
    })}
  </Text>
);
