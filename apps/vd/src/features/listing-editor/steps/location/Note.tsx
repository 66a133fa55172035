import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useStepStyles } from '../useStepStyles';

/** Warns that the place of a listing stays as it is from here on. */
export function Note({ id }: { id?: string }) {
  const { note } = useStepStyles();
  const { formatMessage } = useLocalize();
  const idOf = (part: string) => id && `${id}-${part}`;
  return (
    <View style={note.container} {...injectViewId(idOf('container'))}>
      <View style={note.header}>
        <IconDeskora
          id={idOf('warning-icon')}
          name={IconDeskora.icons.Warning1}
          style={note.icon}
        />
        <Text id={idOf('title')} type={Text.types.BodyBold2}>
          {formatMessage({ id: 'edit_listings.note_title' })}
        </Text>
      </View>
      <Text id={idOf('description')} type={Text.types.BodyRegular3}>
        {formatMessage({ id: 'edit_listings.note_description' })}
      </Text>
    </View>
  );
}
