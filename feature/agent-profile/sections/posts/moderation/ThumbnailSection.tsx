import { LoadingIndicator } from '@core/result-ui';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { ErrorOverlay } from './ErrorOverlay';
import type { ModerationStatus } from './moderationStatus';

interface Props {
  moderation: ModerationStatus;
  showOverlays: boolean;
  children: ReactNode;
}

function ModerationOverlay({ isLoading, isSuspended, errorLabel }: ModerationStatus) {
  const translate = useAgentsTranslation();
  const backgroundColor = useTessel().color('fill/overlay');
  if (isLoading) {
    return (
      <View style={[styles.loading, { backgroundColor }]}>
        <LoadingIndicator />
      </View>
    );
  }
  const label = isSuspended ? translate('error_media_guidelines') : errorLabel;
  return label && <ErrorOverlay label={label} />;
}

/** The medium of a post, and over it how its check goes. */
export function ThumbnailSection({ moderation, showOverlays, children }: Props) {
  const translate = useAgentsTranslation();
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <Text typography="label/s">{translate('thumbnail')}</Text>
      <View>
        {children}
        {showOverlays && <ModerationOverlay {...moderation} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
});
