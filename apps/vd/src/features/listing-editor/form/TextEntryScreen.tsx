import { FormScrollView } from '@platform/form-scroll-view';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { unescapeHtml } from '@vd/base/utilities/text/unescapeHtml';
import { useStore } from '@vd/domain/useStore';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { useConfirmedLeave } from '@vd/kit/useConfirmedLeave';
import { useSaveButton } from '@vd/kit/useSaveButton';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

/** Without a change for so long, the agent has stopped typing. */
const TYPING_PAUSE = 1000;

export interface TextEntryParams {
  headerTitle?: string;
  /** May hold character references, which are shown as their characters. */
  value?: string;
  limit?: number;
  placeholder?: string;
  headerRightButtonTitle?: string;
  isOkayButtonDisabled?: boolean | ((text: string) => boolean);
  /** Called at the first change. */
  onStartEditing?: () => void;
  /** Takes the text, and closes the screen if it likes it. */
  onOkPress?: (text: string, navigation: NavigationProp<ParamListBase>) => void;
}

/** Edits one long text. */
export const TextEntryScreen = observer(({ route }: { route: { params: TextEntryParams } }) => {
  const { value = '', limit, placeholder, headerTitle, headerRightButtonTitle } = route.params;
  const { isOkayButtonDisabled = false, onStartEditing, onOkPress } = route.params;
  const { valueEdit } = useProfileStyles();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isDecodedLater = !!useStore().features.data['text-entry-v2'];
  const [text, setText] = useState(value);
  const [shown, setShown] = useState(() => unescapeHtml(value));
  const [isStarted, setIsStarted] = useState(false);

  useEffect(() => {
    const decoding = setTimeout(() => setShown(unescapeHtml(text)), TYPING_PAUSE);
    return () => clearTimeout(decoding);
  }, [text]);

  const change = (typed: string) => {
    if (!isStarted) onStartEditing?.();
    setIsStarted(true);
    setText(typed);
    setShown(isDecodedLater ? typed : unescapeHtml(typed));
  };

  const isDisabled =
    typeof isOkayButtonDisabled === 'function' ? isOkayButtonDisabled(text) : isOkayButtonDisabled;
  const leaveNow = useConfirmedLeave(text !== value);
  const confirm = () => leaveNow(() => onOkPress?.(text.trim(), navigation));
  useSaveButton('text-entry-save', !isDisabled, confirm, headerRightButtonTitle);

  return (
    <FormScrollView style={valueEdit.container} contentContainerStyle={valueEdit.contentContainer}>
      {!!limit && (
        <Text type={Text.types.Caption} style={valueEdit.counter}>
          <Text type={Text.types.BodyBold3}>{unescapeHtml(text).length}</Text>
          {`/${limit}`}
        </Text>
      )}
      <Input
        id="text-entry-screen-text-input"
        accessibilityLabel={headerTitle}
        value={shown}
        multiline
        autoFocus
        allowFontScaling
        // A text that came too long stays whole, and can only be shortened.
        maxLength={limit && Math.max(limit, unescapeHtml(value).length)}
        placeholder={placeholder}
        style={valueEdit.summary}
        onChangeText={change}
      />
    </FormScrollView>
  );
});
