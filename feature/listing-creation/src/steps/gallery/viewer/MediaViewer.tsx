import { Icon } from '@tessel/icon';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TesselCustomModal } from '../../../kit';
import { GlobalAlert } from '../../../kit/GlobalAlert';
import type { Medium } from '../media/GalleryItem';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { EditMediaGallery, type EditMediaGalleryProps } from './EditMediaGallery';

interface Props extends Omit<EditMediaGalleryProps, 'selectedMediaIndex' | 'onMediaItemsClick'> {
  title: string;
  viewer: { index: number; select: (index: number) => void; close: () => void };
  /** What can be done with the medium on show. */
  actionsOf: (medium: Medium) => MediaMenuAction[];
  /** Dialogs over the viewer. */
  children?: ReactNode;
}

/** The media of a section at full size, over the whole screen. */
export function MediaViewer({ title, viewer, actionsOf, children, ...gallery }: Props) {
  const medium = gallery.mediaItems[viewer.index];
  return (
    <TesselCustomModal visible onRequestClose={viewer.close} dataAutomationId={gallery.id}>
      <TesselCustomModal.Header title={title} onClose={viewer.close} />
      <TesselCustomModal.Body>
        <EditMediaGallery
          {...gallery}
          selectedMediaIndex={viewer.index}
          onMediaItemsClick={viewer.select}
        />
        <GlobalAlert />
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer style={styles.actions}>
        {medium && actionsOf(medium).map((action) => <Action key={action.id} {...action} />)}
      </TesselCustomModal.Footer>
      {children}
    </TesselCustomModal>
  );
}

function Action({ id, icon, title, onPress }: MediaMenuAction) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      accessibilityRole="button"
      testID={`test-viewer-${id}`}
      onPress={onPress}
      style={[styles.action, { gap: spacing('x1') }]}
    >
      <Icon icon={icon} />
      <Text typography="body/xxs" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center' },
  // As high as two lines, so that the pictures stay where they are.
  title: { textAlign: 'center', minHeight: 32 },
});
