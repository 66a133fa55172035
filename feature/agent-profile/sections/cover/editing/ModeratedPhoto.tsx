import { Icon } from '@tessel/icon';
import { ErrorWarningAlertFill } from '@tessel/icons';
import { Image } from '@tessel/image';
import { injectUserAgent } from '@tessel/image/injectUserAgent';
import { Text } from '@tessel/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props {
  uri?: string;
  /** It breaks the guidelines. */
  isSuspended: boolean;
  /** Too small for words. */
  isThumbnail?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A photo, dimmed where it may not be used. */
export function ModeratedPhoto({ uri, isSuspended, isThumbnail = false, style }: Props) {
  const translate = useAgentsTranslation();
  const iconSize = isThumbnail ? 24 : 32;
  return (
    <View style={[styles.photo, style]}>
      <Image
        source={injectUserAgent(uri)}
        contentFit={isThumbnail ? 'cover' : 'contain'}
        style={styles.filling}
      />
      {isSuspended && (
        <View role="alert" style={styles.overlay}>
          <Icon
            icon={ErrorWarningAlertFill}
            color="icon/active/tertiary"
            width={iconSize}
            height={iconSize}
          />
          {!isThumbnail && (
            <Text typography="body/s" color="text/static/primary" style={styles.message}>
              {translate('error_media_guidelines')}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { overflow: 'hidden' },
  filling: { width: '100%', height: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 4,
    backgroundColor: '#00000066',
  },
  message: { textAlign: 'center' },
});
