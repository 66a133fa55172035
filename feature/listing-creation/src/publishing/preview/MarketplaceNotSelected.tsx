import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { Marketplace } from '../../data/listings-wrapper/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import type { PlatformPostingOption } from '../platforms/platformOptionOf';
import { portalLooks } from '../portalLooks';

interface Props {
  marketplace: Marketplace;
  onPostListing: () => void;
  platformOptions: readonly PlatformPostingOption[];
}

/** Stands in the place of the preview on a portal where the listing is not to be posted. */
export function MarketplaceNotSelected({ marketplace, onPostListing, platformOptions }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const option = platformOptions.find(({ id }) => id === marketplace);
  const portal = t(portalLooks[marketplace].titleKey);
  return (
    <View style={[styles.centre, { gap: spacing('x4'), padding: spacing('x6') }]}>
      <Text typography="title/s" style={styles.text}>
        {t('preview_not_selected_title', { portal })}
      </Text>
      {option?.isDisabled ? (
        <Text typography="body/s" style={styles.text}>
          {t('preview_not_selected_unavailable', { portal })}
        </Text>
      ) : (
        <Button onPress={onPostListing}>
          <Button.Text>{t('preview_not_selected_action', { portal })}</Button.Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
