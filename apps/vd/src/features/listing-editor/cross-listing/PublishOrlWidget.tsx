import { orlLogo } from '@vd/artwork/shellImages';
import { Button } from '@vd/kit/button';
import { Image } from '@vd/kit/image';
import { Line } from '@vd/kit/line';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { styleGroups } from '@vd/shell/theme/styleGroups';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { editListingOf } from '../stores/editListingOf';
import type { SummaryScreen } from '../stores/SummaryScreen';
import { useGetOrlListingPrice } from './useGetOrlListingPrice';

interface Props {
  summaryScreen: Pick<SummaryScreen, 'postOnOrl' | 'handleEnablePostOnOrl'>;
  canCrossListed: boolean;
}

/** Offers to post a draft on the Orlenta portal as well. */
export const PublishOrlWidget = observer(({ summaryScreen, canCrossListed }: Props) => {
  const store = useStore();
  const editor = editListingOf(store);
  const { card: styles } = useCardStyles();
  const { colors } = useTheme();
  const { formatMessage } = useLocalize();
  const isAdded = summaryScreen.postOnOrl;
  const isOffered = editor.isListingDraft && canCrossListed;
  const { orlCreditPrice } = useGetOrlListingPrice(isOffered, editor.listing.id);
  if (!isOffered || !orlCreditPrice) return null;

  const text = (part: string, values?: Record<string, string | number>) =>
    formatMessage({ id: `edit_listing.publish_on_orl.${part}` }, values);

  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <Text type={Text.types.BodyBold1}>{text('title')}</Text>
        <Image source={orlLogo} contentFit="contain" style={styles.logo} />
      </View>
      <Text type={Text.types.BodyRegular3}>
        {text('description_1')}
        <Text type={Text.types.BodyBold3}>{text('description_2')}</Text>
        {text('description_3')}
      </Text>
      <Line type={Line.types.Dashed} color={colors.border} />
      <Text type={Text.types.BodyRegular3}>{text('credit_summary')}</Text>
      <View style={styles.footer}>
        <Text type={isAdded ? Text.types.BodyBold2 : Text.types.BodyRegular2} style={styles.price}>
          {text('posting_credit', {
            credit: orlCreditPrice,
            creditName: store.features.data['credit-flattening-orl'] ? 'Ad' : 'Listing',
          })}
        </Text>
        <Button
          id="publish-on-orl-cta"
          type={isAdded ? Button.types.BorderedBasic : Button.types.Bordered}
          title={{ name: formatMessage({ id: isAdded ? 'common.removed' : 'common.add' }) }}
          onPress={() => summaryScreen.handleEnablePostOnOrl(!isAdded)}
        />
      </View>
    </View>
  );
});
PublishOrlWidget.displayName = 'PublishOrlWidget';

const useCardStyles = themedStyles((box) =>
  styleGroups({
    card: {
      container: { ...box.card, gap: 12, marginBottom: 16 },
      row: { ...box.row, flexWrap: 'wrap', gap: 8 },
      logo: { width: 24, height: 24 },
      footer: { ...box.spread, gap: 12 },
      price: { flexShrink: 1 },
    },
  }),
);
