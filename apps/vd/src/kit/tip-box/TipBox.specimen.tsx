import { AddButton } from '@vd/kit/add-button';
import { TipBox } from '.';

export const Tip = () => (
  <TipBox title="Bright photos sell" text="Open the curtains and take photos at noon." />
);
export const TipWithoutTitle = () => <TipBox text="Open the curtains and take photos at noon." />;
export const AddPhotos = () => <AddButton title="Add photos" />;
export const AddVideos = () => <AddButton title="Add videos" isMediaVideo />;
