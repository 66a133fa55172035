import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { pictureBox } from '@vd/kit/empty-state/pictureBox';
import { Image } from '@vd/kit/Image';
import { injectViewId } from '@vd/kit/injectViewId';
import { type TextStyle, View } from 'react-native';
import type { BottomModalData } from './store/LeadsDetailService';

interface ContentProps extends Omit<BottomModalData, 'cardTitle'> {
  textAlign: TextStyle['textAlign'];
}

function Content({ image, title, description, textAlign }: ContentProps) {
  const { spacing } = useTessel();
  return (
    <>
      <ContentImage imageSource={image} />
      {!!title && (
        <Text
          typography="label/m"
          numberOfLines={2}
          style={{ textAlign }}
          {...injectViewId('lead-details-info-modal-content-title')}
        >
          {title}
        </Text>
      )}
      <Text
        typography="body/xs"
        style={{ textAlign, marginTop: image ? spacing('x2') : 0 }}
        {...injectViewId('lead-details-info-modal-content-body')}
      >
        {description}
      </Text>
    </>
  );
}

interface Props extends BottomModalData {
  visible: boolean;
  textAlign?: TextStyle['textAlign'];
  hideBottomModal: () => void;
}

/** Explains something in a sheet. */
export function InfoModal({
  cardTitle = '',
  visible,
  textAlign = 'center',
  hideBottomModal,
  ...content
}: Props) {
  return (
    <BottomModalView
      id="lead-details-info-modal"
      isVisible={visible}
      title={cardTitle}
      onClosePress={hideBottomModal}
      onDismiss={hideBottomModal}
      onBackButtonPress={hideBottomModal}
    >
      <View {...injectViewId('lead-details-info-modal')}>
        <Content {...content} textAlign={textAlign} />
      </View>
    </BottomModalView>
  );
}

/** The picture of an explanation, in a frame that is the same for all. */
function ContentImage({ imageSource: Source }: { imageSource: BottomModalData['image'] }) {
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
