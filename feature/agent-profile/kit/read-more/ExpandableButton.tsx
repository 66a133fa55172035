import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  TesselBottomModalWrapper,
  type TesselBottomModalWrapperProps,
} from '../sheet/TesselBottomModalWrapper';
import { MeasuredText } from './MeasuredText';

interface Props extends Pick<TextProps, 'typography' | 'color'> {
  text: string;
  maxLines?: number;
  readMoreText?: string;
  readMoreTypography?: TextProps['typography'];
  /** Where the whole text shows: in place, or else in a sheet. */
  expandMode?: 'expand' | 'modal';
  /** Of the sheet. */
  title?: string;
}

const testID = (part: string) => `expandableButtonText-${part}`;

/** A text of a few lines, with a way to the rest of it at the end of the last. */
export function ExpandableButton({
  text,
  maxLines = 3,
  typography = 'body/s',
  color = 'text/active/primary',
  readMoreText,
  readMoreTypography = 'label/s',
  expandMode = 'modal',
  title,
}: Props) {
  const translate = useAgentsTranslation();
  const gap = useTessel().spacing('x1');
  const [cut, setCut] = useState<{ of: string; firstPart: string; secondPart: string }>();
  const [isExpanded, setExpanded] = useState(false);
  const shortText = removeConsecutiveNewLines(text.trim());
  const clipped = cut?.of === shortText ? cut : undefined;

  const clip = (lines: string[]) => {
    const firstPart = lines.slice(0, maxLines - 1).join('');
    if (lines.length < maxLines || shortText.length <= firstPart.length) return;
    setCut({ of: shortText, firstPart, secondPart: lines[maxLines - 1] ?? '' });
  };

  if (isExpanded && expandMode === 'expand') {
    return (
      <Text typography={typography} color={color}>
        {text}
      </Text>
    );
  }
  if (!clipped) {
    return (
      <MeasuredText
        typography={typography}
        color={color}
        numberOfLines={maxLines + 1}
        onLines={clip}
      >
        {shortText}
      </MeasuredText>
    );
  }
  return (
    <View>
      {clipped.firstPart !== '' && (
        <Text typography={typography} color={color} testID={testID('firstPart')}>
          {clipped.firstPart.trim()}
        </Text>
      )}
      <View style={[styles.lastLine, { gap }]}>
        <Text
          typography={typography}
          color={color}
          numberOfLines={1}
          style={styles.shrinking}
          testID={testID('secondPart')}
        >
          {`${clipped.secondPart.trim()} `}
        </Text>
        <Text
          role="button"
          typography={readMoreTypography}
          color={color}
          underline
          style={styles.whole}
          onPress={() => setExpanded(true)}
          testID={testID('readMore')}
        >
          {readMoreText ?? translate('read_more')}
        </Text>
      </View>
      <ReadMoreModal
        isVisible={isExpanded}
        title={title}
        fullText={text}
        onClosePress={() => setExpanded(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lastLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});

type ReadMoreModalProps = Pick<
  TesselBottomModalWrapperProps,
  'isVisible' | 'title' | 'onClosePress'
> & {
  fullText: string;
};

const ReadMoreModal = ({ fullText, ...sheet }: ReadMoreModalProps) => (
  <TesselBottomModalWrapper {...sheet} id="read-more-modal">
    <ScrollView showsVerticalScrollIndicator={false} style={readMoreModalStyles.text}>
      <Text typography="body/s">{fullText}</Text>
    </ScrollView>
  </TesselBottomModalWrapper>
);

const readMoreModalStyles = StyleSheet.create({ text: { maxHeight: 560 } });

const removeConsecutiveNewLines = (text: string) => text.replaceAll('\n\n', '\n');
