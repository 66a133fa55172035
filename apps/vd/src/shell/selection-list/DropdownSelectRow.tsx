import { Checkbox } from '@vd/kit/checkbox';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import type { ComponentType } from 'react';
import { View } from 'react-native';

export interface Choice {
  code: string;
  /** The code is shown when it is empty. */
  description: string;
  subDescription?: string;
  image?: ComponentType;
}

interface Props extends Choice {
  id: string;
  isChecked: boolean;
  isSeparatorVisible?: boolean;
  isLast: boolean;
  disabled?: boolean;
  onPress: (code: string) => void;
}

/** A choice of a list that fills the screen. */
export function DropdownSelectRow({
  id,
  code,
  description,
  subDescription,
  image: Picture,
  isChecked,
  isSeparatorVisible,
  isLast,
  disabled,
  onPress,
}: Props) {
  const { sortBy, separator } = useTheme();
  const title = description || code;
  return (
    <>
      <Touchable
        id={id}
        accessibilityRole="radio"
        aria-checked={isChecked}
        aria-label={title}
        activeOpacity={0.6}
        disabled={disabled}
        style={sortBy.rowContainer}
        onPress={() => onPress(code)}
      >
        {Picture && (
          <View style={sortBy.picture} {...injectViewId(`${id}: image`)}>
            <Picture />
          </View>
        )}
        <Text
          id={`${id}-description`}
          numberOfLines={1}
          style={[sortBy.choice, isChecked && sortBy.activeTitle, disabled && sortBy.statusTitle]}
        >
          {title}
        </Text>
        {!!subDescription && (
          <Text id={`${id}-sub-description`} style={sortBy.descriptionText}>
            {subDescription}
          </Text>
        )}
        <View style={sortBy.rightRowContainer}>
          <Checkbox
            id={`fullscreen_dropdown_item_${code}`}
            isChecked={isChecked}
            disabled
            iconStyle={disabled && sortBy.statusTitle}
          />
        </View>
      </Touchable>
      {isSeparatorVisible && !isLast && <View style={separator.container} />}
    </>
  );
}
