import { LoadingIndicator } from '@core/result-ui';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { Icon } from '@tessel/icon';
import { ErrorWarningAlertFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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

/** Says over a medium why it cannot be used. */
const ErrorOverlay = ({ label }: { label: string }) => (
  <View
    role="alert"
    style={[errorOverlayStyles.overlay, { paddingHorizontal: useTessel().spacing('x4') }]}
  >
    <Icon icon={ErrorWarningAlertFill} width={32} height={32} color="fill/error/primary" />
    <Text typography="body/s" color="text/static/primary" style={errorOverlayStyles.label}>
      {label}
    </Text>
  </View>
);

const errorOverlayStyles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  label: { textAlign: 'center' },
});
