import { useTranslate } from '@core/i18n';
import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

interface Props {
  /** How many are suspended. */
  photos: number;
  minUnitPhotos: number;
}

/** Says that too few photos are left for the listing to be posted. */
export function SuspendedAlert({ photos, minUnitPhotos }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const number = photos > 1 ? 'plural' : 'singular';
  return (
    <Alert color="red" testID="test-images-suspended-alert" style={{ margin: spacing('x4') }}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>
          {t('media_grid_section_validation_unable_to_publish_heading')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={3}>
          {t(`preview_suspended_alert_description_${number}`, { count: photos, minUnitPhotos })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  );
}
