export { crashReporter } from './crashReporter';
export { handleErrorStack } from './handleErrorStack';
export { Logger } from './Logger';
export { logFailure } from './logFailure';
