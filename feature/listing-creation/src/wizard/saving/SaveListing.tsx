import { useTranslate } from '@core/i18n';
import {
  CommonActions,
  type NavigationProp,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellHostOf } from '../../base/hostMessages';
import type { Screen } from '../../base/Screen';
import { listingAtom } from '../../draft/listingAtoms';
import { endPauses } from '../../draft/state';
import { fieldsVisibilityAtom } from '../../draft/visibility/fieldsVisibilityAtom';
import { LoaderOverlay } from '../../kit/frame/LoaderOverlay';
import { saveListingErrorAtom } from '../../kit/frame/listingCreationAlertAtom';
import type { WizardRoutes } from '../../kit/frame/stackNavigationRef';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { isSaveRefusedAtom } from './isSaveRefusedAtom';
import { saveListingFamily, triggerSaveListingAtom } from './saveListing';

/** Saves the listing on the way to another step, or on the way out of the wizard. */
export function SaveListing() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { color } = useTessel();
  const { key, params } = useRoute<RouteProp<WizardRoutes, typeof Screen.SaveListing>>();
  const navigation = useNavigation<NavigationProp<WizardRoutes>>();
  const store = useStore();
  const result = useAtomValue(saveListingFamily(key));
  const visibility = useAtomValue(fieldsVisibilityAtom);
  const save = useSetAtom(triggerSaveListingAtom);

  const begin = useEffectEvent(() => {
    endPauses();
    save(visibility);
  });
  useEffect(() => begin(), []);

  const end = useEffectEvent((isSaved: boolean) => {
    store.set(isSaveRefusedAtom, !isSaved);
    if (!isSaved) {
      store.set(saveListingErrorAtom, t('listing_creation_failed'));
      navigation.goBack();
    } else if (params?.destination) {
      navigation.dispatch(StackActions.replace(params.destination, {}));
    } else {
      tellHostOf(store.get(listingAtom));
      leave();
    }
  });
  /** Closes the wizard, and not a screen that a message has brought over it meanwhile. */
  const leave = () => {
    const host = navigation.getParent();
    host?.dispatch({ ...CommonActions.goBack(), target: host.getState().key });
  };
  const status = result?.status;
  useEffect(() => {
    if (status === 'success' || status === 'failure') end(status === 'success');
  }, [status]);

  return (
    <View style={[styles.screen, { backgroundColor: color('surface') }]}>
      <LoaderOverlay text={t('saving_listing')} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
