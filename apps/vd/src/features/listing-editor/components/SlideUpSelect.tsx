/*
 * Shows options as rows in a bottom sheet and marks the one whose code equals `value`. Visibility
 * and choice both belong to the caller: a press on a row only reports its code, and closing only
 * calls `onBackdropPress`, so the caller must update its own state in answer to either.
 */
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Checkbox } from '@vd/kit/Checkbox';
import type { ImageProps } from '@vd/kit/Image';
import { Image } from '@vd/kit/Image';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

export interface SlideUpOption {
  /**
   * A row without a code can be pressed, and reports undefined, but it is never marked as chosen.
   */
  code?: string;
  /**
   * Stands in as React key for a row without a code, so it must then be unique.
   */
  description: string;
  image?: ImageProps['source'];
  subDescription?: string;
}

export interface SlideUpSelectProps {
  id: string;
  title: string;
  data: readonly SlideUpOption[];
  /** The code of the chosen row. */
  value?: string;
  isVisible: boolean;
  /**
   * Called for the close button as well as for a dismissal.
   */
  onBackdropPress?: () => void;
  /** The sheet stays open until its owner closes it. */
  onValueChange?: (code?: string) => void;
}

/** A sheet with a list of which one row is chosen. */
export function SlideUpSelect({
  id,
  title,
  data,
  value,
  isVisible,
  onBackdropPress,
  onValueChange,
}: SlideUpSelectProps) {
  const { sortBy } = useTheme();
  return (
    <BottomModalView
      title={title}
      isVisible={isVisible}
      backdropOpacity={0.25}
      onClosePress={onBackdropPress}
      onDismiss={onBackdropPress}
    >
      {data.map(({ code, description, image, subDescription }) => {
        // The first test is needed because undefined equals undefined: with no `value`, each row
        // without a code would otherwise look chosen.
        const isChosen = code !== undefined && code === value;
        // For the id `sort` and the code `date`, the row is `sort-date` and its checkbox
        // `sort_item_date`. The checkbox is disabled and only mirrors the state, as the press
        // belongs to the row.
        return (
          <Touchable
            key={code ?? description}
            id={`${id}-${code}`}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onValueChange?.(code)}
            style={sortBy.rowContainer}
          >
            <View style={sortBy.titleContainer}>
              {image && <Image id={`${id}-image`} source={image} style={sortBy.image} />}
              <Text
                id={`${id}-title`}
                type={Text.types.BodyBold1}
                style={isChosen && sortBy.activeTitle}
              >
                {description}
              </Text>
            </View>
            <View style={sortBy.rightRowContainer}>
              {!!subDescription && (
                <Text
                  id={`${id}-sub-title`}
                  type={Text.types.BodyRegular3}
                  style={sortBy.descriptionText}
                >
                  {subDescription}
                </Text>
              )}
              <Checkbox id={`${id}_item_${code}`} isChecked={isChosen} disabled />
            </View>
          </Touchable>
        );
      })}
    </BottomModalView>
  );
}
