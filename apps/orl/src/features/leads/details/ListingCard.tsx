import { NumberFormatter } from '@orl/base/helpers/NumberFormatter';
import { LISTING_PREVIEW } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import type { LeadListing } from '@orl/domain/lead/Lead';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { links } from '@platform/links';
import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { enquiredListing } from '../model/enquiredListing';
import { LeadType } from '../model/leadCodes';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { Separator } from './Separator';
import { sectionStyles } from './sectionStyles';
import { useListingLinks } from './useListingLinks';

const viewOn = { vd: 'lead_management_view_on_vd', orl: 'lead_management_view_on_orl' } as const;

/** The listing that the enquirer asked about, and the ways to look at it. */
export function ListingCard() {
  const { leadDetails } = useLeadManagement();
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const pages = useListingLinks(leadDetails);
  if (!leadDetails) return null;

  const { type, listingPreviewLink: url } = leadDetails;
  const listing = enquiredListing(leadDetails);
  if (!listing) {
    return (
      <Text style={[sectionStyles.value, styles.profile]}>
        {t(
          type === LeadType.AgentListing
            ? 'leads_agent_listing_reason'
            : 'lead_management_enquired_profile',
        )}
      </Text>
    );
  }

  const listingTitle =
    listing.formattedTitle || t('lead_management_listing', { id: listing.id ?? '' });
  const [image] = listing.images ?? [];
  const open = (show: () => void) => () => {
    Tracking.clickViewListingTrack({ leadDetails });
    show();
  };
  const preview = open(() => navigation.navigate(LISTING_PREVIEW, { url, listingTitle }));

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.caption}>{t('lead_management_enquired_listing')}</Text>
        {!!url && (
          <Touchable role="link" hitSlop={14} onPress={preview}>
            <Text style={styles.link}>{t('lead_management_preview')}</Text>
          </Touchable>
        )}
      </View>
      <View style={styles.listing}>
        {image?.url ? (
          <Image source={{ uri: image.url }} style={styles.image} />
        ) : (
          <View style={[styles.image, styles.noImage]}>
            <Icon iconName="home" style={styles.home} />
          </View>
        )}
        <View style={styles.column}>
          <Text style={styles.title}>{listingTitle}</Text>
          <Text style={styles.address}>{listing.location?.formattedAddress}</Text>
          <View style={styles.facts}>
            {factsOf(listing).map((fact, index) => (
              <Fragment key={fact}>
                {index > 0 && <Separator />}
                <Text style={styles.fact}>{fact}</Text>
              </Fragment>
            ))}
          </View>
          <View style={styles.pages}>
            {pages.map(({ portal, address }) => (
              <Touchable
                key={portal}
                role="link"
                hitSlop={13}
                onPress={open(() => void links.open(address))}
              >
                <Text style={styles.page}>{t(viewOn[portal])}</Text>
              </Touchable>
            ))}
          </View>
        </View>
      </View>
    </View>
  );
}

const priceOf = (price: LeadListing['salePrice']) =>
  NumberFormatter.priceFormatter(price?.fixed, false, true, true);

/** "2 bed", and "Studio" as it is. */
const counted = (text: string | null | undefined, unit: string) => {
  if (!text || text === '0') return '';
  return Number(text) ? `${text} ${unit}` : text;
};

const factsOf = ({ salePrice, rentPrice, bedroom, bathroom, builtUp, landArea }: LeadListing) =>
  [
    priceOf(salePrice),
    rentPrice?.fixed && t('lead_management_rent', { price: priceOf(rentPrice) }),
    counted(bedroom?.text, 'bed'),
    counted(bathroom?.text, 'bath'),
    builtUp?.text || landArea?.text,
  ].filter((fact) => !!fact);

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  profile: { marginTop: 20 },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 15 },
  caption: { ...Fonts.weight500_14, color: Tones.ink2 },
  link: { ...Fonts.weight500_14, color: Colors.secondaryBlue },
  listing: { flexDirection: 'row' },
  image: {
    width: 80,
    height: 80,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Tones.line,
  },
  noImage: { alignItems: 'center', justifyContent: 'center', backgroundColor: Tones.page },
  home: { fontSize: 32, color: Tones.frame },
  column: { flex: 1, marginHorizontal: 8 },
  title: { ...Fonts.weight700_16, color: Tones.ink, marginBottom: 4 },
  address: { ...Fonts.weight300_14, color: Tones.ink, marginBottom: 4 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  fact: { ...Fonts.weight300_12, color: Tones.ink },
  pages: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, marginTop: 8 },
  page: { ...Fonts.weight300_14, color: Colors.secondaryBlue, textDecorationLine: 'underline' },
});
