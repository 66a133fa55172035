import { getCoverPhoto } from '@vd/features/listings/card/facts/getCoverPhoto';
import { getListingTitle } from '@vd/features/listings/card/facts/getListingTitle';
import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { getCountryCurrency, numberWithCommas } from '@vd/shell/utilities/numbers';
import { unescapeHtml } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { editListingOf } from '../../stores/editListingOf';
import { useLivePreview } from './useLivePreview';
import { useSummaryStyles } from './useSummaryStyles';

/** The listing in short, and the way to how its visitors will see it. */
export const ListingOverview = observer(() => {
  const { listing } = editListingOf(useStore());
  const { overview: styles } = useSummaryStyles();
  const { formatMessage, locale } = useLocalize();
  const { id = 0, price, location, property } = listing;
  const title = unescapeHtml(getListingTitle(listing, locale) || (property?.name ?? ''));
  const { openPreview } = useLivePreview(id, title);
  const photo = getCoverPhoto(listing);
  const address = location?.fullAddress || location?.streetName1;

  return (
    <View style={styles.container}>
      <View style={styles.photo}>
        {photo ? (
          <Image source={photo} style={styles.image} />
        ) : (
          <IconDeskora name={IconDeskora.icons.Home} style={styles.noPhotoIcon} />
        )}
      </View>
      <View style={styles.facts}>
        {!!price?.value && (
          <Text type={Text.types.H5}>
            {`${getCountryCurrency()} ${numberWithCommas(price.value)}`}
          </Text>
        )}
        <Text type={Text.types.BodyBold1}>{title}</Text>
        {!!address && <Text type={Text.types.BodyRegular3}>{address}</Text>}
        <Touchable
          id="live-preview-cta"
          accessibilityRole="link"
          onPress={openPreview}
          style={styles.previewLink}
        >
          <IconDeskora name={IconDeskora.icons.Show} style={styles.previewIcon} />
          <Text type={Text.types.Button} style={styles.previewTitle}>
            {formatMessage({ id: 'listings.live_preview' })}
          </Text>
        </Touchable>
      </View>
    </View>
  );
});
ListingOverview.displayName = 'ListingOverview';
