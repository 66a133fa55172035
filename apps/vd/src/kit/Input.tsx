import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

export interface InputHandle {
  focus(): void;
  blur(): void;
  value(): string;
  /** For an input that is given no `value` and keeps its text itself. */
  setValue(text: string): void;
}

export interface InputProps
  extends Omit<TextInputProps, 'ref'>,
    Pick<InputRightAccessoryProps, 'renderRightAccessory'> {
  id?: string;
  label?: string;
  error?: string;
  showError?: boolean;
  isEditable?: boolean;
  /** The colour of the caret, and of the border while the input has the focus. */
  tintColor?: string;
  /** Space above the text. */
  contentInset?: { input?: number };
  inputContainerStyle?: StyleProp<ViewStyle>;
  outerContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<InputHandle>;
}

/** A text field with its label inside and its error beneath. */
export function Input({
  id,
  label,
  value,
  defaultValue = '',
  error,
  showError = true,
  editable = true,
  isEditable = editable,
  secureTextEntry,
  renderRightAccessory,
  tintColor,
  contentInset,
  style,
  inputContainerStyle,
  outerContainerStyle,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  ...textInput
}: InputProps) {
  const { input } = useTheme();
  const field = useRef<TextInput>(null);
  const [ownText, setOwnText] = useState(defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const text = value ?? ownText;
  const tint = tintColor ?? input.tint;
  const isHidden = !!secureTextEntry && !isRevealed;

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    value: () => text,
    setValue: setOwnText,
  }));

  return (
    <View style={outerContainerStyle}>
      <InputFrame
        label={label}
        isNamed
        hasError={!!error}
        isEditable={isEditable}
        style={[isFocused && !error && { borderColor: tint }, inputContainerStyle]}
        end={
          <InputRightAccessory
            {...input}
            renderRightAccessory={renderRightAccessory}
            secureTextEntry={secureTextEntry}
            isHidden={isHidden}
            onReveal={() => setIsRevealed(!isRevealed)}
          />
        }
      >
        <TextInput
          accessibilityLabel={label}
          selectionColor={tint}
          placeholderTextColor={input.placeholder}
          {...injectViewId(id)}
          {...textInput}
          ref={field}
          value={text}
          editable={isEditable}
          secureTextEntry={isHidden}
          onChangeText={(typed) => {
            setOwnText(typed);
            onChangeText?.(typed);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            input.text,
            !label && input.textAlone,
            contentInset && { paddingTop: contentInset.input },
            style,
          ]}
        />
      </InputFrame>
      {showError && !!error && (
        <Text type={Text.types.Caption} style={input.errorText} role="alert">
          {error}
        </Text>
      )}
    </View>
  );
}

interface InputFrameProps {
  label?: string;
  /** What stands in the frame is called so by itself. */
  isNamed?: boolean;
  hasError?: boolean;
  isEditable?: boolean;
  children: ReactNode;
  end?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a field looks like, around the text that is written or shown in it. */
export function InputFrame({
  label,
  isNamed,
  hasError,
  isEditable = true,
  children,
  end,
  style,
}: InputFrameProps) {
  const { input } = useTheme();
  return (
    <View
      style={[
        input.container,
        !isEditable && input.disabledContainer,
        hasError && input.errorContainer,
        style,
      ]}
    >
      <Text style={input.label} numberOfLines={1} aria-hidden={isNamed}>
        {label}
      </Text>
      {children}
      {end}
    </View>
  );
}

interface InputRightAccessoryProps {
  renderRightAccessory?: (isFocused: false) => ReactNode;
  secureTextEntry?: boolean;
  /** The entry shows dots in place of its text. */
  isHidden: boolean;
  onReveal: () => void;
  accessoryContainer: StyleProp<ViewStyle>;
  accessoryIconStyle: StyleProp<TextStyle>;
}

/** What stands at the end of an input: its own content, or the eye that reveals a password. */
function InputRightAccessory({
  renderRightAccessory,
  secureTextEntry,
  isHidden,
  onReveal,
  accessoryContainer,
  accessoryIconStyle,
}: InputRightAccessoryProps) {
  const { formatMessage } = useLocalize();
  if (renderRightAccessory) return renderRightAccessory(false);
  if (!secureTextEntry) return null;

  return (
    <View style={accessoryContainer}>
      <Touchable
        onPress={onReveal}
        accessibilityLabel={formatMessage({
          id: isHidden ? 'kit.show_password' : 'kit.hide_password',
        })}
      >
        <IconDeskora
          name={isHidden ? IconDeskora.icons.Show : IconDeskora.icons.Hide}
          style={accessoryIconStyle}
        />
      </Touchable>
    </View>
  );
}
