/*
 * Builds the heading above the graph from the store: the measure, the chosen rooms and the number
 * of years, with sale or rent on a second line. Choices that are not made go into the translated
 * sentence as gaps, which are closed up afterwards.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { IntentType } from '../store/chartCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { graphWindow } from './graphWindow';
import { titleOfMeasure } from './measures';

/** Says what the graph measures, and of which homes. */
export const PastTransactionTitle = observer(() => {
  const { chartType, intentType, projectInsightsBedBath, years } = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { bed, bath } = projectInsightsBedBath;
  // Baths are named for sales only: '2' becomes '2 Bath ' there and nothing for rent.
  const isSale = intentType === IntentType.Sale;
  // The bed count is a string, so '0' is truthy and has its own case, Studio; '3' becomes '3 Bed'.
  const title = formatMessage(
    { id: 'unit_insights.project_detail.project_details.past_transactions.title' },
    {
      projectTitle: titleOfMeasure(chartType),
      bed: bed === '0' ? 'Studio' : bed && `${bed} Bed`,
      bath: bath && isSale ? `${bath} Bath ` : '',
      years,
    },
  );
  return (
    <View style={{ width: 0.8 * graphWindow.width }}>
      <Text
        role="heading"
        typography="label/s"
        color="text/active/secondary"
        style={{ fontSize: spacing('x4') }}
      >
        {/* Rooms that are not chosen leave their blanks. */}
        {title.replace(/ {2,}/g, ' ')}
      </Text>
      <Text typography="caption/s">
        {formatMessage({ id: isSale ? 'filters.type_sale' : 'filters.type_rent' })}
      </Text>
    </View>
  );
});
PastTransactionTitle.displayName = 'PastTransactionTitle';
