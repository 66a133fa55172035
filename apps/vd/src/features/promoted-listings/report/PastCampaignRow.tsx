import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';

interface Props {
  handlePress: () => void;
  numberOfPastCampaign: number;
}

/** Leads to the campaigns that a listing has had before. */
export function PastCampaignRow({ handlePress, numberOfPastCampaign }: Props) {
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  const title = { id: 'promote_listing.past.campaign.number' };
  return (
    <Touchable
      id="past-campaign"
      accessibilityRole="button"
      onPress={handlePress}
      style={styles.row}
    >
      <Text type={Text.types.BodyBold2}>
        {formatMessage(title, { number: numberOfPastCampaign })}
      </Text>
      <IconDeskora name={IconDeskora.icons.ChevronRight} style={styles.icon} />
    </Touchable>
  );
}

const useStyles = themedStyles(({ card, spread, colors, icon }) => ({
  row: { ...card, ...spread },
  icon: icon(16, colors.textThird),
}));
