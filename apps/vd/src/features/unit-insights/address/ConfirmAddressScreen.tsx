import { useFocusEffect } from '@react-navigation/native';
import { Surface } from '@tessel/surface';
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useProjectDetails } from '../details/useProjectDetails';
import { useHalden } from '../queries/useHalden';
import { CondoPropertyTypes, PropertyTypeGroup } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { AddressParts } from './AddressParts';

const ignore = () => undefined;

/** Lets the agent say which unit of the project is meant. */
export const ConfirmAddressScreen = observer(() => {
  const store = useUnitInsightsData();
  const { getUnitMetaData, getSalesAggregationData } = useHalden({ isQuiet: true });
  const { projectId, projectName, propertyType, postalCode } = useProjectDetails();
  const { sendEvent } = useSegment();
  const group = store.projectDetails?.property_type_group;

  // The summaries belong to the unit that was looked at before.
  useFocusEffect(store.clearAiSummary);

  useEffect(() => {
    if (!projectId) return;
    // What fails is kept in the store, and leaves the choice of the unit as it is.
    getUnitMetaData({
      propertyIdVando: String(projectId),
      propertyTypeLiteral: group === PropertyTypeGroup.Condo ? CondoPropertyTypes : undefined,
    }).catch(ignore);
    getSalesAggregationData(projectId, postalCode)
      .then(store.setHaldenSalesAggregationData)
      .catch(ignore);
  }, [store, getUnitMetaData, getSalesAggregationData, projectId, postalCode, group]);

  const countLanding = useEffectEvent(() => {
    sendEvent(Category.UnitInsights, Event.UnitInsights, {
      action: SegmentActions.ConfirmAddressPage,
      label: ActionLabel.ConfirmAddressPage,
      address: projectName,
      propertyType: propertyType ?? '',
    });
  });
  useEffect(() => countLanding(), []);

  return (
    <Surface backgroundColor="surface" style={styles.screen}>
      {group === PropertyTypeGroup.Condo && <ConfirmAddressCondo />}
      {group === PropertyTypeGroup.Hdb && <ConfirmAddressHdb />}
    </Surface>
  );
});
ConfirmAddressScreen.displayName = 'ConfirmAddressScreen';

const styles = StyleSheet.create({ screen: { flex: 1 } });

const ConfirmAddressCondo = () => <AddressParts parts={['buildingNumber', 'floor', 'stack']} />;

/** The floors of flats are known as ranges alone. */
const ConfirmAddressHdb = () => (
  <AddressParts parts={['buildingNumber', 'flatTypeName', 'storey']} />
);
