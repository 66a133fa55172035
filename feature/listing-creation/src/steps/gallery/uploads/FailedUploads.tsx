import { useTranslate } from '@core/i18n';
import { Button, RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  CrossedSmallDeleteRemoveOutline,
  RefreshRenewOutline,
  VideoCamera2Outline,
} from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MediaSection } from '../../../data/media/codes';
import { Image } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { dropUploadAtom, retryUploadsAtom } from './uploadActions';
import { type Upload, uploadBatchStateAtom } from './uploadBatchStateAtom';

const pictures: MediaSection[] = [MediaSection.Photo, MediaSection.FloorPlan];

/** The media of a section that did not reach the service: to send again, or to give up. */
export function FailedUploads({ section }: { section: MediaSection }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const send = useSetAtom(retryUploadsAtom);
  const failed = useAtomValue(uploadBatchStateAtom).filter(
    ({ mediaSection, hasFailed }) => hasFailed && mediaSection === section,
  );
  if (failed.length === 0) return null;
  return (
    <Surface
      backgroundColor="fill/error/secondary"
      borderRadius="medium"
      testID={`test-failed-uploads-${section}`}
      style={{ padding: spacing('x3'), gap: spacing('x2') }}
    >
      <View style={[styles.heading, { gap: spacing('x2') }]}>
        <Text typography="label/s" color="text/error/primary" style={styles.text}>
          {t('failed_uploads_heading', { failed: failed.length })}
        </Text>
        {failed.length > 1 && (
          <Button small type="secondary" onPress={() => send(failed)}>
            <Button.Text>{t('failed_uploads_retry_all')}</Button.Text>
          </Button>
        )}
      </View>
      <ScrollView horizontal contentContainerStyle={{ gap: spacing('x2') }}>
        {failed.map((upload) => (
          <FailedUpload key={upload.key} upload={upload} />
        ))}
      </ScrollView>
    </Surface>
  );
}

function FailedUpload({ upload }: { upload: Upload }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const send = useSetAtom(retryUploadsAtom);
  const drop = useSetAtom(dropUploadAtom);
  const { mediaSection, mediaItem } = upload;
  return (
    <Surface
      backgroundColor="fill/neutral/tertiary"
      borderRadius="small-medium"
      style={styles.tile}
    >
      {pictures.includes(mediaSection) ? (
        <Image source={mediaItem.mediaFile?.path} style={StyleSheet.absoluteFill} />
      ) : (
        <Icon icon={VideoCamera2Outline} />
      )}
      <View style={[styles.actions, { gap: spacing('x1'), padding: spacing('x1') }]}>
        <RoundButton
          small
          type="light"
          aria-label={t('failed_uploads_retry')}
          onPress={() => send([upload])}
        >
          <RefreshRenewOutline />
        </RoundButton>
        <RoundButton
          small
          type="light"
          aria-label={t('failed_uploads_drop')}
          onPress={() => drop(upload)}
        >
          <CrossedSmallDeleteRemoveOutline />
        </RoundButton>
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  tile: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  actions: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
});
