import { Video } from '@platform/video';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { RNShare } from '../../sharing/RNShare';
import { useAiVideo } from './useAiVideo';

interface AiVideoPanelProps {
  listing: ManagedListing;
  /** The panel is gone. */
  onClose: () => void;
}

/** Plays the video that was made of a listing, and hands it on. */
export function AiVideoPanel({ listing, onClose }: AiVideoPanelProps) {
  const { aiVideoPanel: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  const { isLoading, regenerateApiCall, downloadVideo } = useAiVideo(listing, close);
  const { aiVideoUrl } = listing;
  const [video] = useState(() => new RNShare(aiVideoUrl ?? '', `${listing.id}_ai_video`));

  useEffect(
    () => () => {
      video.deleteFile();
    },
    [video],
  );

  const { types } = Button;
  const button = (text: string, icon: keyof typeof IconDeskora.icons, onPress: () => unknown) => (
    <Button
      type={types.Bordered}
      title={{ name: formatMessage({ id: text }) }}
      icon={{ name: IconDeskora.icons[icon] }}
      withThrottle
      onPress={() => void onPress()}
    />
  );

  return (
    <BottomModalView
      bodyStyle={{ gap: 8 }}
      title={formatMessage({ id: 'aivideo.title' })}
      isVisible={isVisible}
      onClosePress={close}
      onDismiss={onClose}
    >
      {!!aiVideoUrl && (
        <>
          <Video source={aiVideoUrl} controls muted style={styles.video} />
          <View style={styles.buttons}>
            {button('aivideo.share_whatsapp', 'Whatsapp', () =>
              video.shareOnWhatsapp().catch(() => tellFailure()),
            )}
            {button('listings.share', 'Share', () =>
              video.globalShare().catch(() => tellFailure()),
            )}
            {button('aivideo.download', 'ArrowDownCircled', downloadVideo)}
          </View>
        </>
      )}
      <Button
        type={types.Textonly}
        title={{ name: formatMessage({ id: 'aivideo.regenerate' }) }}
        isLoading={isLoading}
        onPress={regenerateApiCall}
      />
    </BottomModalView>
  );
}
