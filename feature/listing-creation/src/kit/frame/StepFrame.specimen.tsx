import { initializeI18n, registerNamespace } from '@core/i18n';
import { failure } from '@core/result';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from '@tessel/text';
import { createStore, Provider, useAtomValue } from 'jotai';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { of } from 'rxjs';
import { listingCreationIdAtom } from '../../base/parameterAtoms';
import { Screen } from '../../base/Screen';
import { checkBy, nextOf } from '../../draft/state';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { Footer } from './Footer';
import { LoaderOverlay } from './LoaderOverlay';
import { listingCreationAlertAtom } from './listingCreationAlertAtom';
import { StepFrame } from './StepFrame';
import { ValidationFieldWrapper } from './ValidationFieldWrapper';

const texts = new ListingCreationTranslation();
const ready = initializeI18n('en-SG').then(() =>
  registerNamespace(texts.namespace(), texts.resource()),
);

const store = createStore();
store.set(listingCreationIdAtom, '1');
store.set(listingCreationAlertAtom, {
  isVisible: true,
  description: 'Complete the fields marked in red in “Unit details”, then go on.',
});

const [check, checkAtom] = checkBy(() => of(failure(new Error('empty'))));
const next = nextOf([check]);
const rows = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

function Row({ item }: { item: string }) {
  const hasError = useAtomValue(checkAtom)?.status === 'failure' && item === '8';
  return (
    <ValidationFieldWrapper fieldName={item} hasError={hasError} style={styles.row}>
      <Text color={hasError ? 'text/error/primary' : undefined}>{`Field ${item}`}</Text>
    </ValidationFieldWrapper>
  );
}

const Phone = ({ children }: { children: ReactNode }) => {
  use(ready);
  return (
    <Provider store={store}>
      <View style={styles.phone}>{children}</View>
    </Provider>
  );
};

const Stack = createNativeStackNavigator();
const Details = () => (
  <StepFrame
    screen={Screen.Details}
    views={rows}
    renderViewItem={({ item }) => <Row item={item} />}
    next={next}
    to={Screen.Price}
  />
);

export const Step = () => (
  <Phone>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={Screen.Details} component={Details} />
      </Stack.Navigator>
    </NavigationContainer>
  </Phone>
);

const actions = ['Back', 'Post listing'];
export const TwoActions = () => (
  <Footer>
    <Footer.SecondaryAction>{actions[0]}</Footer.SecondaryAction>
    <Footer.PrimaryAction disabled>{actions[1]}</Footer.PrimaryAction>
  </Footer>
);

export const Loader = () => (
  <Phone>
    <LoaderOverlay text="Your listing is being saved. This can take a moment." />
  </Phone>
);

const styles = StyleSheet.create({
  phone: { height: 480, overflow: 'hidden' },
  row: { height: 96 },
});
