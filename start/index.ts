export { App } from './App';
export { registerComponent } from './registerComponent';
