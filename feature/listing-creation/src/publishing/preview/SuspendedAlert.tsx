import { useTranslate } from '@core/i18n';
import { Alert } from '@tessel/alert';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

interface Props {
  /** How many are suspended. */
  photos: number;
  minUnitPhotos: number;
}

/** Says that too few photos are left for the listing to be posted. */
export function SuspendedAlert({ photos, minUnitPhotos }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const description = `preview_suspended_alert_description_${photos > 1 ? 'plural' : 'singular'}`;
  return (
    <Alert color="red" testID="test-images-suspended-alert">
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>
          {t('media_grid_section_validation_unable_to_publish_heading')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={3}>
          {t(description, { count: photos, minUnitPhotos })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  );
}
