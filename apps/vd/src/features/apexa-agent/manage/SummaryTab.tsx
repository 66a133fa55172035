import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { SlotParams } from '../slots/SlotParams';
import { SummaryTable } from './SummaryTable';

/** What the agent has booked of a slot, the latest first. */
export function SummaryTab({ data: { bookings = [] } }: SlotParams) {
  const page = useRef<ScrollView>(null);
  const height = useRef(0);
  const offset = useRef(0);

  /** Scrolls to an opened table that does not fit in. */
  const show = (top: number, bottom: number) => {
    if (bottom > offset.current + height.current) page.current?.scrollTo({ y: top });
  };
  return (
    <ScrollView
      ref={page}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      contentContainerStyle={{ padding: 16, gap: 8 }}
    >
      {bookings.map((booking, index) => (
        <SummaryTable
          key={booking.id}
          booking={booking}
          isLatestBooking={index === 0}
          isInitialBooking={index === bookings.length - 1}
          onOpened={show}
        />
      ))}
    </ScrollView>
  );
}
