import { getListingTitle } from '@vd/features/listings/card/facts/getListingTitle';
import { ListCardHeader } from '@vd/features/listings/card/header/ListCardHeader';
import type { ManagedListing } from '@vd/features/listings/model';
import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable } from '@vd/kit/touchable';
import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import { useLocalize } from '@vd/shell/locale';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { StyleSheet, View } from 'react-native';

interface Props {
  item: ManagedListing;
  isSelected: boolean;
  onPress: (listing: ManagedListing) => void;
}

/** A listing that a slot can show first, unless it is suspended. */
export function ListItem({ item, isSelected, onPress }: Props) {
  const { locale } = useLocalize();
  const styles = useStyles();
  const isDisabled = item.statusCode === ListingStatusCodes.Suspended;
  const { RadioBoxMarked, RadioBoxBlank } = IconDeskora.icons;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      activeOpacity={0.7}
      onPress={() => onPress(item)}
      style={[styles.card, isSelected && styles.selectedCard]}
    >
      <View style={styles.listing}>
        <ListCardHeader item={item} title={getListingTitle(item, locale)} isDisabled={isDisabled} />
      </View>
      {!isDisabled && (
        <IconDeskora
          name={isSelected ? RadioBoxMarked : RadioBoxBlank}
          style={isSelected ? styles.marked : styles.blank}
        />
      )}
    </Touchable>
  );
}

const useStyles = themedStyles(({ colors, card, row, icon }) =>
  StyleSheet.create({
    card: { ...card, ...row, gap: 12, marginBottom: 8 },
    selectedCard: { borderColor: colors.primary },
    listing: { flex: 1 },
    marked: icon(24, colors.primary),
    blank: icon(24, colors.textThird),
  }),
);
