import { failure } from '@core/result';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { of } from 'rxjs';
import { listingCreationIdAtom } from '../../base/parameterAtoms';
import { Screen } from '../../base/Screen';
import { checkBy, nextOf } from '../../draft/state';
import { Footer } from './Footer';
import { LoaderOverlay } from './LoaderOverlay';
import { listingCreationAlertAtom } from './listingCreationAlertAtom';
import { StepFrame } from './StepFrame';
import { Phone, specimenStore as store } from './testing/specimenWizard';
import { ValidationFieldWrapper } from './ValidationFieldWrapper';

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
  row: { height: 96 },
});
