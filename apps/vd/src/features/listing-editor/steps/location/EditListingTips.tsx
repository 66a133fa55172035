import { Config } from '@core/env';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Countries } from '@vd/shell/constants/markets';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useStepStyles } from '../useStepStyles';
import { EditListingTipsLocation } from './EditListingTipsLocation';
import { MissingPropertyLink } from './MissingPropertyLink';

const TEST_ID = {
  [EditListingTipsLocation.CreateTemporaryLocation]: 'create-temporary-location',
  [EditListingTipsLocation.SelectLocation]: 'select-location',
  [EditListingTipsLocation.SelectPropertyType]: 'select-property-type',
};

const texts = {
  [EditListingTipsLocation.CreateTemporaryLocation]: 'edit_listings.tips.create_location',
  [EditListingTipsLocation.SelectLocation]: 'edit_listings.tips.select_location',
  [EditListingTipsLocation.SelectPropertyType]: 'edit_listings.tips.select_property_type',
};

/** Helps with what an agent has to decide at a place of the location step. */
export function EditListingTips({ location }: { location: EditListingTipsLocation }) {
  // In Singapore agents describe what cannot be found.
  const isHelpOffered =
    Config.COUNTRY !== Countries.Sg && location !== EditListingTipsLocation.CreateTemporaryLocation;
  const { tips } = useStepStyles();
  const { formatMessage } = useLocalize();
  return (
    <View style={tips.container} {...injectViewId(TEST_ID[location])}>
      <Text type={Text.types.BodyRegular3}>{formatMessage({ id: texts[location] })}</Text>
      {isHelpOffered && <MissingPropertyLink />}
    </View>
  );
}
