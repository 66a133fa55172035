import { buildProfileId } from '@core/env';
import { HttpClient } from '@core/http';
import { initializeI18n, registerNamespace } from '@core/i18n';
import { createContainer } from '@core/injection';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { createStore, Provider } from 'jotai';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../base/Screen';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  progressPanelVisibilityAtom,
} from '../../draft/flowAtoms';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { ProgressItem, ProgressPanel } from './ProgressPanel';

const texts = new ListingCreationTranslation();
const ready = initializeI18n('en-SG').then(() =>
  registerNamespace(texts.namespace(), texts.resource()),
);

const store = createStore();
const container = createContainer();
container.load(StorageModule);
container.bind(HttpClient).toConstantValue({} as HttpClient);
container.bind(buildProfileId).toConstantValue('sg');
setUpContainer(store, container);
store.set(currentScreenAtom, Screen.Details);
store.set(getSetVisitedScreenAtom, [Screen.ListingType, Screen.Location, Screen.Details], false);
store.set(progressPanelVisibilityAtom, true);

export const Opened = () => {
  use(ready);
  return (
    <Provider store={store}>
      <View style={styles.phone}>
        <ProgressPanel />
      </View>
    </Provider>
  );
};

export const States = () => {
  use(ready);
  return (
    <Provider store={store}>
      <ProgressItem
        item={{ screen: Screen.ListingType, title: 'listing_type', validationResult: false }}
      />
      <ProgressItem item={{ screen: Screen.Location, title: 'location', validationResult: true }} />
      <ProgressItem
        item={{ screen: Screen.Details, title: 'unit_details', validationResult: false }}
      />
      <ProgressItem item={{ screen: Screen.Price, title: 'price', validationResult: true }} />
    </Provider>
  );
};

const styles = StyleSheet.create({ phone: { height: 640, overflow: 'hidden' } });
