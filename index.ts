import './start/gestures';
import './start/effectEvents';
import { splash } from '@platform/splash';
import { App, registerComponent } from './start';

splash.keep();
// An import is evaluated where it is first used; the measures of the start begin after this one.
const Root = App;
registerComponent(() => Root);
