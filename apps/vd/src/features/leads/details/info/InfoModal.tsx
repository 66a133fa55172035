import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { injectViewId } from '@vd/kit/test-ids';
import { type TextStyle, View } from 'react-native';
import type { BottomModalData } from '../../stores';
import { ContentImage } from './ContentImage';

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
