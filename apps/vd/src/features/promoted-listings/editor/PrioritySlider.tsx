import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import type { PriorityStep } from '@vd/domain/campaigns/campaignConfig';
import { withinLimits, withPriority } from '@vd/domain/campaigns/campaignConfig';
import { formatCredits } from '@vd/domain/campaigns/campaignPrices';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CreditAmount } from '../CreditAmount';
import { DiscreteSlider } from '../discrete-slider/DiscreteSlider';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';
import { type SettingProps, SettingSection } from './SettingSection';

interface Props extends SettingProps {
  priorityConfigData: readonly PriorityStep[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** Lets an agent choose before whom a listing is shown, which sets the price of its appearances. */
export const PrioritySlider = observer(({ priorityConfigData, ...section }: Props) => {
  const promotions = promotedListingServiceOf(useStore());
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  const { selectedCampaignConfig: campaign, campaignConfigData } = promotions;
  const { price, promo, priorityIndex } = campaign;
  const isDiscounted = promo > 0 && promo < price;
  const text = (id: string) =>
    formatMessage({ id: `promote_listing.edit.campaign.listing.priority${id}` });

  const choose = (index: number, step?: PriorityStep) => {
    if (!step || index === priorityIndex) return;
    const changed = withPriority(campaign, campaignConfigData, step, isPaidByAdCredits);
    promotions.setCampaignConfig(withinLimits(changed, isPaidByAdCredits));
  };

  return (
    <SettingSection
      {...section}
      title={text('')}
      description={text('.desc')}
      faqId="priority-slider-faq"
    >
      <DiscreteSlider
        id="slider-listing-priority"
        label={text('')}
        data={priorityConfigData}
        values={[priorityIndex]}
        max={priorityConfigData.length - 1}
        onValueChanged={choose}
      />
      <View style={styles.prices} {...injectViewId('price-container')}>
        {price > 0 && (
          <CreditAmount
            id="price"
            amount={price}
            aria-hidden={isDiscounted}
            style={isDiscounted && styles.formerPrice}
          />
        )}
        {isDiscounted && (
          <Text
            id="promo"
            type={Text.types.BodyBold2}
            role="img"
            aria-label={formatMessage(
              { id: 'kit.price.reduced' },
              {
                price: formatCredits(isPaidByAdCredits, promo),
                before: formatCredits(isPaidByAdCredits, price),
              },
            )}
          >
            {formatCredits(isPaidByAdCredits, promo)}
          </Text>
        )}
      </View>
      <Text type={Text.types.BodyRegular2}>
        <Text type={Text.types.BodyBold2}>{text('.appearances.search.1')}</Text>
        {text('.appearances.search.2')}
      </Text>
    </SettingSection>
  );
});
PrioritySlider.displayName = 'PrioritySlider';

const useStyles = themedStyles(({ row, text }) => ({
  prices: { ...row, gap: 8 },
  formerPrice: { ...text.bodyRegular3Dimmed, textDecorationLine: 'line-through' as const },
}));
