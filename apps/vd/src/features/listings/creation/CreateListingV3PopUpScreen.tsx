import { useNavigation } from '@react-navigation/native';
import { Icon } from '@tessel/icon';
import { LaunchRocketOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { EDIT_LISTING } from '@vd/base/navigation/routes';
import { useConditionalNavigationToCreateListing } from '@vd/domain/listing/creation/useConditionalNavigationToCreateListing';
import { useNewerCreation } from '@vd/domain/listing/creation/useNewerCreation';
import { BottomShelf } from '@vd/kit/BottomShelf';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Offers the newer way to create listings to an agent who is about to create one. */
export function CreateListingV3PopUpScreen() {
  const navigation = useNavigation();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing();

  // Whoever leaves the editor is not asked once more.
  const goOn = (open: () => void) => {
    navigation.goBack();
    open();
  };
  const { choose, isSaving } = useNewerCreation(() => goOn(navigateToCreateListingV3));

  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.page}>
      <View style={styles.offer}>
        <EmptyState
          title={formatMessage({ id: 'listings.newer_creation_title' })}
          body={formatMessage({ id: 'listings.newer_creation_description' })}
        >
          <View style={styles.icon}>
            <Icon icon={LaunchRocketOutline} width={64} height={64} color="icon/brand/red" />
          </View>
        </EmptyState>
      </View>
      <BottomShelf
        secondaryLabel={formatMessage({ id: 'listings.newer_creation_decline' })}
        isSecondaryDisabled={isSaving}
        onPressSecondary={() => goOn(() => navigation.navigate(EDIT_LISTING, {}))}
        primaryLabel={formatMessage({ id: 'listings.newer_creation_accept' })}
        isPrimaryLoading={isSaving}
        onPressPrimary={choose}
        style={{ paddingBottom: bottom + 16 }}
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  offer: { flex: 1, justifyContent: 'center', padding: 24 },
  icon: { alignSelf: 'center' },
});
