import { links } from '@platform/links';
import { Icon } from '@tessel/icon';
import { BathOutline, BedOutline } from '@tessel/icons';
import { Image } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { CompetingListing } from './CompetingListingsData';

export const CARD_WIDTH = 160;

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    card: { width: CARD_WIDTH, overflow: 'hidden' },
    cover: { width: '100%', aspectRatio: 4 / 3 },
    facts: { padding: spacing('x2'), gap: spacing('x1') },
    rooms: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
  }),
);

/** A press opens the listing's page. */
export function ListingCard({ listing }: { listing: CompetingListing }) {
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const { price, sizeLabel, bedroomCount, bathroomCount, coverImage, listingUrl } = listing;
  return (
    <Surface.Pressable
      accessibilityRole="link"
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius={tessel.cardBorderRadius()}
      onPress={() => links.open(listingUrl)}
      style={styles.card}
    >
      <Image source={coverImage} style={styles.cover} />
      <View style={styles.facts}>
        <Text typography="label/s">{price}</Text>
        <View style={styles.rooms}>
          <Icon icon={BedOutline} width={16} height={16} />
          <Text typography="body/xxs">{bedroomCount}</Text>
          <Icon icon={BathOutline} width={16} height={16} />
          <Text typography="body/xxs">{bathroomCount}</Text>
        </View>
        <Text typography="body/xxs" color="text/active/secondary">
          {sizeLabel}
        </Text>
      </View>
    </Surface.Pressable>
  );
}
