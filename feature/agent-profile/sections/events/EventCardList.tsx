import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CardRow } from '../../kit/card/CardRow';
import { DefaultEvent } from './DefaultEvent';
import { EventCard, type EventCardProps } from './EventCard';

type Id = string | number;

interface Props {
  events: (Omit<EventCardProps, 'id'> & { id?: Id })[];
  onPress: (id: Id) => void;
}

const Placeholder = () => <DefaultEvent style={styles.placeholder} />;

export const EventCardList = memo(({ events, onPress }: Props) => (
  <CardRow
    data={events}
    testID="event-card-list"
    renderItem={({ item: { id, ...event } }) => (
      <EventCard
        {...event}
        FallbackImage={Placeholder}
        onPress={() => onPress(id ?? '')}
        testID={`event-card-${id}`}
        style={styles.card}
      />
    )}
  />
));
EventCardList.displayName = 'EventCardList';

const styles = StyleSheet.create({
  card: { minHeight: 260 },
  placeholder: { height: '100%', aspectRatio: undefined },
});
