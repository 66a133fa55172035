/*
 * Shows a row of videos that can be dragged, deleted and followed by an add tile. The order lives
 * in `items`: a drag or a delete sets it anew, and the text below spells it out under the test id
 * `order`.
 */
import { Text } from '@tessel/text';
import { useState } from 'react';
import { View } from 'react-native';
import { AddButton } from './AddButton';
import { Draggable } from './Draggable';
import { DragToRerrange } from './DragToRerrange';
import { ListingVideo } from './ListingVideo';

/**
 * The markup is encoded because its quotes, spaces and angle brackets may not stand raw in a URL.
 */
const thumb = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 5 3"><path fill="${color}" d="M0 0h5v3H0z"/></svg>`,
  )}`;

/**
 * The last one has progress but no thumb, so its `Draggable` is disabled.
 */
const videos = [
  { name: 'Kitchen', thumb: thumb('teal') },
  { name: 'Pool', thumb: thumb('steelblue') },
  { name: 'View', thumb: thumb('tomato') },
  { name: 'Upload', progress: 40 },
];

export function Videos() {
  // `newPositions` gives the new place by the old one, so the swap handler looks up the reverse.
  // With [2, 0, 1, 3], place 0 takes the item at index 1, Pool, then come View, Kitchen and
  // Upload.
  const [items, setItems] = useState(videos);
  return (
    <>
      <DragToRerrange
        onSwap={(_from, _to, newPositions) =>
          setItems(newPositions.flatMap((_, place) => items[newPositions.indexOf(place)] ?? []))
        }
        renderExtraItems={() => (
          <View style={{ width: 160 }}>
            <AddButton title="Add a video" isMediaVideo />
          </View>
        )}
      >
        {items.map((video) => (
          <Draggable key={video.name} disabled={!video.thumb}>
            {() => (
              <ListingVideo
                id={video.name}
                data={video}
                onDeletePress={() => setItems(items.filter((item) => item !== video))}
              />
            )}
          </Draggable>
        ))}
      </DragToRerrange>
      <Text typography="caption/xs" testID="order">
        {items.map(({ name }) => name).join(', ')}
      </Text>
    </>
  );
}
