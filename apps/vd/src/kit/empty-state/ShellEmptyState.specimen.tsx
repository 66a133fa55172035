/*
 * Specimens of the empty state with a drawing, without one, with a broken one and with the
 * caller's own, all without a network.
 */
import { Text } from '@tessel/text';
import { NoResults } from '@vd/kit/NoResults';
import { View } from 'react-native';
import { EmptyState } from './EmptyState';

/**
 * The ending after # makes the address count as a drawing to download. Any # in the shapes is
 * encoded, so it cannot cut the data short.
 */
const drawing = (shapes: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 328 192">${shapes}</svg>`)}#.svg`;
const texts = { title: 'No leads yet', body: 'Buyers who write to you will stand here.' };

export const Search = () => <NoResults />;
export const Downloaded = () => (
  <EmptyState
    {...texts}
    imageSource={drawing('<circle cx="164" cy="96" r="80" fill="teal"/>')}
    body={<Text underline>Learn more about leads</Text>}
  />
);
export const NoPicture = () => <EmptyState {...texts} imageSource=" " />;
/**
 * The g element is closed by another tag, so parsing fails.
 */
export const BrokenDrawing = () => <EmptyState {...texts} imageSource={drawing('<g></p>')} />;
export const OwnPicture = () => (
  <EmptyState {...texts}>
    <EmptyState.Image>
      <View style={{ flex: 1, backgroundColor: 'gold' }} />
    </EmptyState.Image>
  </EmptyState>
);
