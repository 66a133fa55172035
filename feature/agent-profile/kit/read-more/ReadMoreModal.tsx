import { Text } from '@tessel/text';
import { ScrollView, StyleSheet } from 'react-native';
import {
  TesselBottomModalWrapper,
  type TesselBottomModalWrapperProps,
} from '../sheet/TesselBottomModalWrapper';

type Props = Pick<TesselBottomModalWrapperProps, 'isVisible' | 'title' | 'onClosePress'> & {
  fullText: string;
};

export const ReadMoreModal = ({ fullText, ...sheet }: Props) => (
  <TesselBottomModalWrapper {...sheet} id="read-more-modal">
    <ScrollView showsVerticalScrollIndicator={false} style={styles.text}>
      <Text typography="body/s">{fullText}</Text>
    </ScrollView>
  </TesselBottomModalWrapper>
);

const styles = StyleSheet.create({ text: { maxHeight: 560 } });
