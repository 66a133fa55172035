/*
 * Draws options in one container with separators between them and marks the one whose code equals
 * `value`. The choice belongs to the caller: a press only reports a code, and the mark moves when
 * a new `value` comes in.
 */
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface RadioOption {
  /**
   * Serves as React key, as part of the id and as the value compared, so it must be unique among
   * the options.
   */
  code: string;
  description: string;
  isDisabled?: boolean;
}

export interface RadioButtonProps {
  id?: string;
  /** The code of the chosen option. */
  value?: string;
  /**
   * Also called for a press on the option already chosen.
   */
  onValueChange?: (code: string) => void;
  options?: readonly RadioOption[];
  isEditable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Options side by side, of which one is chosen. */
export function RadioButton({
  id,
  value,
  onValueChange,
  options = [],
  isEditable = true,
  containerStyle,
}: RadioButtonProps) {
  const { radioButton } = useTheme();
  // Without options not even the container is drawn.
  if (!options.length) return null;

  // Three options get two separators, as the first has none before it. Either `isEditable={false}`
  // or the option's own `isDisabled` blocks the press, but only the latter changes the title's
  // style. A value that matches no code leaves all unchosen.
  return (
    <View
      accessibilityRole="radiogroup"
      style={[radioButton.container, containerStyle]}
      {...injectViewId(id)}
    >
      {options.map(({ code, description, isDisabled }, index) => (
        <Fragment key={code}>
          {index > 0 && <View style={radioButton.separatorContainer} />}
          <Touchable
            id={id && `${id}-${code}`}
            accessibilityRole="radio"
            aria-checked={code === value}
            activeOpacity={0.6}
            disabled={!isEditable || isDisabled}
            onPress={() => onValueChange?.(code)}
            style={[
              radioButton.buttonContainer,
              code === value && radioButton.selectedButtonContainer,
            ]}
          >
            <Text
              id={id && `${id}_at_index_${index}`}
              type={Text.types.BodyBold1}
              style={[
                code === value && radioButton.selectedTitle,
                isDisabled && radioButton.disabledTitle,
              ]}
            >
              {description}
            </Text>
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
}
