import { useTessel } from '@tessel/theme';
import { pictureBox } from '@vd/kit/empty-state/pictureBox';
import { Image } from '@vd/kit/image';
import { injectViewId } from '@vd/kit/test-ids';
import { View } from 'react-native';
import type { BottomModalData } from '../../stores';

/** The picture of an explanation, in a frame that is the same for all. */
export function ContentImage({ imageSource: Source }: { imageSource: BottomModalData['image'] }) {
  const { borderRadius, spacing } = useTessel();
  if (!Source) return null;
  const frame = {
    ...pictureBox,
    borderRadius: borderRadius('medium'),
    marginBottom: spacing('x2'),
  };
  if (typeof Source === 'function') {
    return (
      <View style={[frame, { overflow: 'hidden', alignItems: 'center' }]}>
        <Source />
      </View>
    );
  }
  return (
    <Image
      source={Source}
      contentFit="contain"
      style={frame}
      {...injectViewId('lead-details-info-modal-content-image')}
    />
  );
}
