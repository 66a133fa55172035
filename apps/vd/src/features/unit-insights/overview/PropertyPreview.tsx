import { TesselImage } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { toTitleCase } from '@vd/base/utilities/text/letterCase';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useProjectDetails } from '../details/useProjectDetails';
import { useUnitDetails } from '../details/useUnitDetails';
import { InsightType } from '../store/InsightType';
import { PropertyType } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';

/** The unit or the project at a glance. */
export const PropertyPreview = observer(() => {
  const { insightType } = useUnitInsightsData();
  const { projectName, thumbnail, projectFallbackImage } = useProjectDetails();
  const { spacing } = useTessel();
  return (
    <View
      style={[styles.row, { gap: spacing('x3') }]}
      {...injectViewId('property-preview-container')}
    >
      <Surface
        backgroundColor="fill/neutral/tertiary"
        borderRadius="small"
        style={[styles.picture, styles.frame]}
        {...injectViewId('property-preview-image-container')}
      >
        <TesselImage
          aspectRatio="unset"
          src={thumbnail || projectFallbackImage}
          fallback={projectFallbackImage}
          objectFit={thumbnail ? 'cover' : 'contain'}
          style={styles.picture}
        />
      </Surface>
      <View style={styles.text} {...injectViewId('property-preview-info')}>
        <Text typography="label/s" {...injectViewId('property-preview-title')}>
          {projectName}
        </Text>
        {insightType === InsightType.Project ? <ProjectAddress /> : <UnitAddress />}
      </View>
    </View>
  );
});
PropertyPreview.displayName = 'PropertyPreview';

const AddressLine = ({ id, text }: { id: string; text: string }) => (
  <Text
    typography="body/xs"
    color="text/active/secondary"
    {...injectViewId(`property-preview-address-${id}`)}
  >
    {text}
  </Text>
);

const ProjectAddress = observer(() => {
  const { address } = useProjectDetails();
  const parts = [address?.street, address?.pincode].filter(Boolean);
  return <AddressLine id="street" text={parts.join(', ')} />;
});

const UnitAddress = observer(() => {
  const { unitAddress, propertyTypeCode, storey } = useUnitDetails();
  return propertyTypeCode === PropertyType.Hdb ? (
    <HdbAddress storey={storey} unitAddress={unitAddress} />
  ) : (
    <NonHdbAddress unitAddress={unitAddress} />
  );
});

const HdbAddress = ({ storey, unitAddress }: { storey?: string; unitAddress: string }) => (
  <>
    <AddressLine id="street" text={`Blk ${unitAddress}`} />
    {!!storey && <AddressLine id="storey" text={`Floor ${storey}`} />}
  </>
);

const NonHdbAddress = ({ unitAddress }: { unitAddress: string }) => (
  <AddressLine id="street" text={toTitleCase(unitAddress)} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  frame: { overflow: 'hidden' },
  picture: { width: 110, height: 90 },
  text: { flex: 1, gap: 4 },
});
