export {
  TrendwellSearchPlaceholder,
  type TrendwellSearchPlaceholderProps,
} from './TrendwellSearchPlaceholder';
