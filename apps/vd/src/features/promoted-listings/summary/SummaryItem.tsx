import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import { SectionType } from '@vd/domain/campaigns/campaignCodes';
import { getCampaignCpmValue } from '@vd/domain/campaigns/campaignPrices';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CreditAmount } from '../CreditAmount';

interface Props {
  type: SectionType;
  title: string;
  description: string;
  onPressItem: (type: SectionType) => void;
}

/** One of the things that the agent has decided on, to be changed by a press. */
export const SummaryItem = observer(({ type, title, description, onPressItem }: Props) => {
  const { selectedCampaignConfig: campaign } = promotedListingServiceOf(useStore());
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  const name = title.toLowerCase().replace(' ', '-');
  const valueId = `action-label-${name}`;
  const value = {
    [SectionType.ListingPriority]: capitalizeFirstLetter(campaign.priorityLabel),
    [SectionType.CampaignDuration]: formatMessage(
      { id: 'auto_repost.recurring_value' },
      { value: campaign.duration },
    ),
  };

  return (
    <Touchable
      id={`summary-item-${name}`}
      accessibilityRole="button"
      onPress={() => onPressItem(type)}
      style={styles.card}
    >
      <View style={styles.row}>
        <IconDeskora name={IconDeskora.icons.CheckCircled} style={styles.check} />
        <Text id={`item-${name}`} type={Text.types.BodyBold2} style={styles.title}>
          {title}
        </Text>
        {type === SectionType.DailyBudget ? (
          <CreditAmount id={valueId} amount={campaign.budgetValue} />
        ) : (
          <Text id={valueId} type={Text.types.BodyBold2}>
            {value[type]}
          </Text>
        )}
        <IconDeskora name={IconDeskora.icons.ChevronRight} style={styles.chevron} />
      </View>
      <View style={styles.row}>
        {type === SectionType.ListingPriority && (
          <CreditAmount id="estimated-cost" amount={getCampaignCpmValue(campaign)} />
        )}
        <Text id="description" type={Text.types.SectionLabel} style={styles.title}>
          {description}
        </Text>
      </View>
    </Touchable>
  );
});
SummaryItem.displayName = 'SummaryItem';

const useStyles = themedStyles(({ card, row, colors, icon }) => ({
  card: { ...card, gap: 8 },
  row: { ...row, gap: 8 },
  title: { flex: 1 },
  check: icon(20, colors.emeraldGreen),
  chevron: icon(16, colors.textThird),
}));
