import { FormScrollView } from '@platform/form-scroll-view';
import { useNavigation } from '@react-navigation/native';
import { useSaveButton } from '@vd/features/profile/editing/useSaveButton';
import { useProfileStyles } from '@vd/features/profile/styles';
import { Input } from '@vd/kit/input';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';

export interface MediaCaptionParams {
  message: string;
  textLimit: number;
  onOkPress: (text: string) => void;
}

/** Where the agent writes what a photo shows. */
export function MediaCaptionScreen({ route }: { route: { params: MediaCaptionParams } }) {
  const { message, textLimit, onOkPress } = route.params;
  const { valueEdit } = useProfileStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  const [text, setText] = useState(message);

  useSaveButton(
    'media-caption-ok',
    true,
    () => {
      onOkPress(text.trim());
      navigation.goBack();
    },
    formatMessage({ id: 'common.ok' }),
  );
  return (
    <FormScrollView style={valueEdit.container} contentContainerStyle={valueEdit.contentContainer}>
      <Text type={Text.types.Caption} style={valueEdit.counter}>
        {`${text.length}/${textLimit}`}
      </Text>
      <Input
        id="media-caption-input"
        accessibilityLabel={formatMessage({ id: 'edit_listings.add_photo_caption' })}
        value={text}
        multiline
        autoFocus
        maxLength={textLimit}
        style={valueEdit.summary}
        onChangeText={setText}
      />
    </FormScrollView>
  );
}
