export { crashReporter } from '@platform/crash-reports';
export { handleErrorStack } from './handleErrorStack';
export { Logger } from './Logger';
export { logFailure } from './logFailure';
