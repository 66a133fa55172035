import { useLocalize } from '@vd/base/locale/useLocalize';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

interface Props {
  id: string;
  title: string;
  context?: string;
  /** The editor of the value is on its way. */
  isIndicatorShowing?: boolean;
  /** Opens the editor of the value; without it the agent cannot change it here. */
  onPress?: () => void;
}

/** A value of the profile. */
export function ProfileItemView({ id, title, context, isIndicatorShowing, onPress }: Props) {
  const { profileItem } = useProfileStyles();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      id={id}
      disabled={!onPress || isIndicatorShowing}
      style={profileItem.container}
      onPress={onPress}
    >
      <View style={profileItem.content}>
        <Text id={`${id}-item-title`} type={Text.types.Caption}>
          {title}
        </Text>
        <Text
          id={`${id}-item-${context ? 'context-title' : 'placeholder'}`}
          type={context && onPress ? Text.types.ContextBold2 : Text.types.BodyRegular2}
          numberOfLines={1}
        >
          {context || formatMessage({ id: 'common.optional' })}
        </Text>
      </View>
      {isIndicatorShowing && <Loader id={`${id}-loader`} />}
      {onPress && !isIndicatorShowing && (
        <IconDeskora id={`${id}-icon`} name={IconDeskora.icons.Edit} style={profileItem.icon} />
      )}
    </Touchable>
  );
}
