import { buildProfileId } from '@core/env';
import { HttpClient } from '@core/http';
import { initializeI18n, registerNamespace } from '@core/i18n';
import { createContainer } from '@core/injection';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { createStore, Provider } from 'jotai';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';

const texts = new ListingCreationTranslation();
const ready = initializeI18n('en-SG').then(() =>
  registerNamespace(texts.namespace(), texts.resource()),
);

/** The wizard for a specimen: its texts, and services that never answer. */
export const specimenStore = createStore();
const container = createContainer();
container.load(StorageModule);
container.bind(HttpClient).toConstantValue({} as HttpClient);
container.bind(buildProfileId).toConstantValue('sg');
setUpContainer(specimenStore, container);

export function InWizard({ children }: { children: ReactNode }) {
  use(ready);
  return <Provider store={specimenStore}>{children}</Provider>;
}

export const Phone = ({ children }: { children: ReactNode }) => (
  <InWizard>
    <View style={styles.phone}>{children}</View>
  </InWizard>
);

const styles = StyleSheet.create({ phone: { height: 640, overflow: 'hidden' } });
