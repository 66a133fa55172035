import { AddButton } from '@vd/features/listing-editor/components/AddButton';
import { TipBox } from '@vd/kit/TipBox';

export const Tip = () => (
  <TipBox title="Bright photos sell" text="Open the curtains and take photos at noon." />
);
export const TipWithoutTitle = () => <TipBox text="Open the curtains and take photos at noon." />;
export const AddPhotos = () => <AddButton title="Add photos" />;
export const AddVideos = () => <AddButton title="Add videos" isMediaVideo />;
