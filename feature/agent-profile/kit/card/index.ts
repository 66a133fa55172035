export { BaseCard } from './BaseCard';
export { Skeleton } from './Skeleton';
