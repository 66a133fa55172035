import { Text } from '@vd/kit/text';
import { PROMOTED_LISTING_ACTIVE_CAMPAIGN } from '@vd/shell/constants/routes';
import { useAlertDialog, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import dayjs from 'dayjs';
import { formatCredits } from '../model';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';
import { useCampaignOrder } from '../useCampaignOrder';
import { useIsPaidByAdCredits } from '../useIsPaidByAdCredits';

interface Options extends Pick<OptionsContext, 'navigation'> {
  listingId: number | string;
  /** Another screen comes before the editor, which closes as well. */
  fromZippon?: boolean;
}

const { ParaRegular1, ParaBold1 } = Text.types;

/** Midnight belongs to the day that ends with it. */
const momentOf = (date: dayjs.Dayjs) => {
  const hour = String(date.hour() || 24).padStart(2, '0');
  return date.format(`D MMM YYYY, [${hour}]:mm`);
};

/** Asks the agent whether to pay for the campaign, and starts it. */
export function useStartCampaign({ navigation, listingId, fromZippon }: Options) {
  const promotions = promotedListingServiceOf(useStore());
  const order = useCampaignOrder({ navigation });
  const isPaidByAdCredits = useIsPaidByAdCredits();
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  const text = (id: string, values?: Record<string, string>) =>
    formatMessage({ id: `promote_listing.${id}` }, values);

  const start = () =>
    order({
      send: (campaign, ...outcomes) => promotions.createCampaign(listingId, campaign, ...outcomes),
      doneId: 'promote_listing.success.create.campaign',
      goOn() {
        navigation.pop(fromZippon ? 3 : 2);
        NavigationService.navigate(PROMOTED_LISTING_ACTIVE_CAMPAIGN, {
          listingId: Number(listingId),
          isNewData: true,
        });
      },
    });

  return () => {
    const { budgetValue, duration } = promotions.selectedCampaignConfig;
    const cost = formatCredits(isPaidByAdCredits, budgetValue);
    const question = 'start.campaign.alert';
    const now = dayjs();
    const dateOf = (date: dayjs.Dayjs) => (
      <Text type={ParaBold1}>{text('date', { date: momentOf(date) })}</Text>
    );
    alertDialog.show({
      title: text(`${question}.title`),
      description: () => (
        <Text type={ParaRegular1}>
          {text(`${question}.desc${isPaidByAdCredits ? '.ac' : ''}.1`, { cost })}
          {dateOf(now)}
          {text(`${question}.desc.2`)}
          {dateOf(now.add(duration, 'day'))}
        </Text>
      ),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.confirm' }), onPress: start },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
  };
}
