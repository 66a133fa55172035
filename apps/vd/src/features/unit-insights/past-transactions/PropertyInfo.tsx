import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { toTitleCase } from '@vd/base/utilities/text/letterCase';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useProjectDetails } from '../details/useProjectDetails';
import { IntentType } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import { PropertyTypeGroup } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { getBathroomCountFromSelection, getBedroomCountFromSelection } from './unitTypes';

interface PropertyInfoProps {
  insightType?: InsightType;
  intentType: IntentType;
}

/** Says whose transactions a table shows. */
export const PropertyInfo = observer(({ insightType, intentType }: PropertyInfoProps) => {
  const { projectName } = useProjectDetails();
  return (
    <View>
      <Text typography="label/m">{projectName}</Text>
      {insightType === InsightType.Project ? (
        <ProjectLines intentType={intentType} />
      ) : (
        <UnitLines intentType={intentType} />
      )}
    </View>
  );
});
PropertyInfo.displayName = 'PropertyInfo';

/** Of which homes the table is. The item of a unit type does not always tell its bedrooms. */
function homesText(selection: readonly string[], bed: string) {
  const bedrooms = Number(getBedroomCountFromSelection(selection)) || bed;
  if (!bedrooms) return '';
  if (bedrooms === '0') return 'Studio units';
  const bathrooms = Number(getBathroomCountFromSelection(selection));
  return `${bedrooms} Bed${bathrooms > 0 ? ` ${bathrooms} Bath` : ''} units`;
}

const ProjectLines = observer(({ intentType }: Pick<PropertyInfoProps, 'intentType'>) => {
  const { selectedBedBathValues, projectInsightsBedBath } = useUnitInsightsData();
  const { address } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const homes = homesText(selectedBedBathValues, projectInsightsBedBath.bed);
  return (
    <>
      <Text typography="body/s">
        {address &&
          toTitleCase([address.street, address.pincode].filter((part) => part).join(', '))}
      </Text>
      {!!homes && <Text typography="body/s">{homes}</Text>}
      <Text typography="caption/s">
        {formatMessage({
          id: intentType === IntentType.Sale ? 'filters.type_sale' : 'filters.type_rent',
        })}
      </Text>
    </>
  );
});

const UnitLines = observer(({ intentType }: Pick<PropertyInfoProps, 'intentType'>) => {
  const { haldenData, unitDetails, projectDetails } = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  const sale = haldenData?.salesTransactionsSG?.edges?.[0]?.node;
  const isFlat = projectDetails?.property_type_group === PropertyTypeGroup.Hdb;
  const rooms = (['bedrooms', 'bathrooms'] as const)
    .filter((room) => Number(sale?.[room]) > 0)
    .map((room) => {
      const name = formatMessage({ id: `unit_insights.unit_overview.details.${room}` });
      return `${sale?.[room]} ${name}`;
    })
    .join(' ');
  return (
    <>
      <Text typography="body/s">
        {sale?.address && `${isFlat ? 'Blk ' : ''}${toTitleCase(sale.address)}`}
      </Text>
      {isFlat && unitDetails && (
        <Text typography="body/s">
          {`${unitDetails.flatTypeName} - Floor ${unitDetails.storey}`}
        </Text>
      )}
      {!!rooms && (
        <View style={styles.rooms}>
          {!isFlat && <Text typography="body/s">{rooms}</Text>}
          {intentType === IntentType.Rent && !!sale?.areaSqft && !!projectDetails?.name && (
            <RentalsNote projectName={projectDetails.name} areaSqft={sale.areaSqft} />
          )}
        </View>
      )}
    </>
  );
});

/** Rentals are recorded without the unit. */
function RentalsNote({ projectName, areaSqft }: { projectName: string; areaSqft: number }) {
  const lowest = Math.floor(areaSqft / 100) * 100;
  return (
    <Text typography="body/s">
      {`Units at ${projectName} between `}
      <Text typography="caption/m">
        {`${lowest} `}
        <Text typography="label/xs">and</Text>
        {` ${lowest + 100} sqft`}
      </Text>
      {' have the following past transactions'}
    </Text>
  );
}

const styles = StyleSheet.create({ rooms: { gap: 4 } });
