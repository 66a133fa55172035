import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { Button } from 'react-native';

/** The smallest app of the same framework: what the app is measured against. */
registerRootComponent(() => <Button title="Blank" />);
