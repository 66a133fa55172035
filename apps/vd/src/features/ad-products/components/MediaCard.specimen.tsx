import { Text } from '@tessel/text';
import { MediaCard } from './MediaCard';

const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="skyblue" d="M0 0h4v3H0z"/><path fill="teal" d="M0 3l2-2 2 2"/></svg>',
)}`;
const texts = { more: 'Sellers who post a video get an offer a week earlier.' };

export const Photo = () => (
  <MediaCard
    type="image"
    source={photo}
    title="Show your listing from its best side of all"
    subtitle="Listings with ten photos or more are opened three times as often as those with fewer, and buyers stay with them longer."
  >
    <Text typography="body/xs">{texts.more}</Text>
  </MediaCard>
);
export const VideoToCome = () => <MediaCard type="video" title="A video" />;
