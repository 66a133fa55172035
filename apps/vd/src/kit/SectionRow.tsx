import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface SectionRowProps extends Pick<TouchableProps, 'id' | 'onPress'> {
  title: string;
  descriptionMessageId?: string;
  descriptionMessageParams?: Record<string, string | number>;
  renderLeftContent?: () => ReactNode;
  rightArrow?: boolean;
}

/** An entry that leads on, as in settings. */
export function SectionRow({
  title,
  onPress,
  descriptionMessageId,
  descriptionMessageParams,
  renderLeftContent,
  rightArrow = true,
  id,
}: SectionRowProps) {
  const { separator, sectionRow } = useTheme();
  const { formatMessage } = useLocalize();
  // From the first mark of a line to its last, plain words between two stretches included.
  const bold = { ...boldMarkup(sectionRow.boldText), pattern: /<b>.*<\/b>/i };

  return (
    <>
      <View style={separator.container} />
      <Touchable
        id={id && `${id}-touchable-container`}
        activeOpacity={0.6}
        style={sectionRow.container}
        onPress={onPress}
      >
        <View style={sectionRow.contentContainer}>
          {renderLeftContent?.()}
          <View style={sectionRow.titlesContainer}>
            <Text type={Text.types.BodyRegular3} style={sectionRow.titleText}>
              {title}
            </Text>
            {!!descriptionMessageId && (
              <Text type={Text.types.Caption} isParsedText parsedTextProps={{ parse: [bold] }}>
                {formatMessage({ id: descriptionMessageId }, descriptionMessageParams)}
              </Text>
            )}
          </View>
          {rightArrow && (
            <IconDeskora name={IconDeskora.icons.ArrowRight} style={sectionRow.arrowIcon} />
          )}
        </View>
      </Touchable>
    </>
  );
}
