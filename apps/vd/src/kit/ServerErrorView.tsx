import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { ServerError } from '@vd/kit/artwork/pictures/ServerError';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface ServerErrorViewProps {
  style?: StyleProp<ViewStyle>;
  onPressTryAgain: () => void;
}

/** Stands in the place of what could not be fetched. */
export function ServerErrorView({ style, onPressTryAgain }: ServerErrorViewProps) {
  const { netInfo } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={[netInfo.errorContainer, style]}>
      <View style={netInfo.errorImage}>
        <ServerError />
      </View>
      <Text role="heading" type={Text.types.H3} style={netInfo.heading}>
        {formatMessage({ id: 'netinfo.heading' })}
      </Text>
      <Text type={Text.types.ParaRegular2} style={netInfo.detail}>
        {formatMessage({ id: 'netinfo.detail' })}
      </Text>
      <Button
        id="server-error-cta"
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
        onPress={() => onPressTryAgain()}
      />
    </View>
  );
}
