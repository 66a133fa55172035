export { type LoginConfiguration, type LoginTokens, loginModule } from './loginModule';
