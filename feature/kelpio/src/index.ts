export { KelpioEventLocation, useKelpioAccess, useKelpioAnalytics } from './access';
export { KelpioNavigator } from './KelpioNavigator';
