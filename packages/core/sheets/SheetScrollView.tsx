import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';
// By the library of the sheet's own gesture, which would otherwise take the finger from it.
import { ScrollView } from 'react-native-gesture-handler';

type SheetScrollViewProps = Pick<ScrollViewProps, 'bounces' | 'contentContainerStyle' | 'children'>;

/** Scrolls what a sheet has no room for. While all of it shows, a finger on it moves the sheet. */
export function SheetScrollView(props: SheetScrollViewProps) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <ScrollView
      {...props}
      scrollEnabled={length > room + 1}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setLength(height)}
    />
  );
}
