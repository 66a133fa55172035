export { RatingEntryView, type RatingEntryViewProps } from './RatingEntryView';
