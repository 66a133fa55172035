import { Config } from '@core/env';
import { SheetScrollView } from '@core/sheets';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { TesselBottomModalWrapper } from '../../kit/sheet/TesselBottomModalWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';

const picture = `${Config.ORIGINS['static-content']}/tessel-ui/static/v0.2.87/images/agent-profile/kwm-learn-more.svg`;

const explanations = [
  {
    title: 'vendaro_how_this_works_title',
    items: ['vendaro_how_this_works_1', 'vendaro_how_this_works_2', 'vendaro_how_this_works_3'],
  },
  {
    title: 'vendaro_how_to_maximise_title',
    items: ['vendaro_how_to_maximise_1', 'vendaro_how_to_maximise_2'],
  },
];

const BulletItem = ({ text, gap }: { text: string; gap: number }) => (
  <View style={[styles.item, { gap }]}>
    <View style={[styles.dot, { backgroundColor: useTessel().color('text/active/secondary') }]} />
    <Text typography="body/xs" color="text/active/secondary" style={styles.text}>
      {text}
    </Text>
  </View>
);

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains the seller pitch. */
export function SellerPitchLearnMoreModal({ isVisible, onClose }: Props) {
  const { spacing } = useTessel();
  const translate = useAgentsTranslation();
  return (
    <TesselBottomModalWrapper
      id="seller-pitch-learn-more"
      title={translate('vendaro_learn_more_title')}
      isVisible={isVisible}
      onClosePress={onClose}
    >
      <SheetScrollView contentContainerStyle={{ gap: spacing('x4') }}>
        <TesselImage src={picture} aspectRatio="4:3" objectFit="contain" />
        {explanations.map(({ title, items }) => (
          <View key={title} style={{ gap: spacing('x2') }}>
            <Text typography="label/s">{translate(title)}</Text>
            {items.map((item) => (
              <BulletItem key={item} text={translate(item)} gap={spacing('x2')} />
            ))}
          </View>
        ))}
      </SheetScrollView>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  dot: { width: 4, height: 4, borderRadius: 2, marginTop: 10 },
  text: { flex: 1 },
});
