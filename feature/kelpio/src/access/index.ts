export { useKelpioAccess } from './useKelpioAccess';
export { KelpioEventLocation, useKelpioAnalytics } from './useKelpioAnalytics';
