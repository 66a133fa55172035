export { askSandbox } from './askSandbox';
