import { EventTypes } from '@core/services/marketplace-bff';
import { RedirectionModal } from '@feature/agent-profile/kit/RedirectionModal';
import { BadgeSmall } from '@tessel/badge';
import {
  PinLocationOutline,
  Television2TvMonitorVideoScreenDisplayOutline,
  type TesselIcon,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { type ComponentProps, memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BaseCard } from '../../kit/card/BaseCard';
import { CardRow } from '../../kit/card/CardRow';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { DefaultEvent } from './DefaultEvent';
import { EventCardModal } from './EventCardModal';
import { agentEventsAtom, type ShownEvent } from './eventAtoms';
import { formatEventTime } from './time/formatEventTime';
import { nextFirst } from './time/nextFirst';

type Translate = ReturnType<typeof useAgentsTranslation>;

const cardOf = (event: ShownEvent, translate: Translate) => ({
  id: event.id,
  title: event.eventName,
  description: formatEventTime(event.startDate, event.startTime, undefined, undefined, false),
  format: translate(`event_format_${event.eventFormat}`),
  image: event.eventImage,
  address: event.eventLocation
    ? { icon: PinLocationOutline, label: event.eventLocation }
    : undefined,
  eventType:
    event.eventType === EventTypes.Online
      ? {
          icon: Television2TvMonitorVideoScreenDisplayOutline,
          label: translate('create_event_type_online'),
        }
      : undefined,
});

/** The events that the agent invites to, and the way to a new one. */
export function EventDetails() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const events = nextFirst(useAtomValue(agentEventsAtom) ?? []);
  // It stays while its sheet closes.
  const [event, setEvent] = useState<ShownEvent>();
  const [shown, setShown] = useState<'details' | 'link'>();
  const close = () => setShown(undefined);

  return (
    <PageSection
      title={translate('events')}
      testID="event-details"
      showDivider={false} // only a link of the page follows
      editBtnProps={{
        isEmpty: true,
        testID: 'add-event',
        onPress: () => navigation.navigate(Screen.CreateEvent),
      }}
    >
      {events.length > 0 ? (
        <EventCardList
          events={events.map((one) => cardOf(one, translate))}
          onPress={(id) => {
            setEvent(events.find((one) => one.id === id));
            setShown('details');
          }}
        />
      ) : (
        <Text typography="body/s" color="text/active/secondary">
          {translate('events_empty')}
        </Text>
      )}
      {event && (
        <EventCardModal
          event={event}
          isVisible={shown === 'details'}
          onClosePress={close}
          onEventLinkPress={() => setShown('link')}
        />
      )}
      <RedirectionModal
        title={translate('event_redirection_title')}
        text={translate('event_redirection_description')}
        buttonText={translate('cancel')}
        url={event?.eventLink ?? ''}
        isVisible={shown === 'link'}
        onClosePress={close}
      />
    </PageSection>
  );
}

type Id = string | number;

interface EventCardListProps {
  events: (Omit<EventCardProps, 'id'> & { id?: Id })[];
  onPress: (id: Id) => void;
}

const Placeholder = () => <DefaultEvent style={styles.placeholder} />;

const EventCardList = memo(({ events, onPress }: EventCardListProps) => (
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

interface Line {
  icon: TesselIcon;
  label: string;
}

interface EventCardProps extends Omit<ComponentProps<typeof BaseCard>, 'children'> {
  title: string;
  description?: string;
  format?: string;
  address?: Line;
  eventType?: Line;
}

function EventCard({
  title,
  description,
  format,
  address,
  eventType,
  style,
  ...card
}: EventCardProps) {
  const { spacing } = useTessel();
  const line = (testID: string, shown?: Line) =>
    shown && (
      <BaseCard.IconWithText
        icon={shown.icon}
        text={shown.label}
        numberOfLines={2}
        testID={testID}
        style={{ gap: spacing('x2') }}
      />
    );
  return (
    <BaseCard {...card} imageAlt={`${title} image`} style={[eventCardStyles.card, style]}>
      <BaseCard.Body>
        {format && (
          <BadgeSmall
            type="primary"
            color="lightNeutral"
            style={{ marginBottom: spacing('x3') }}
            testID="event-format"
          >
            <BadgeSmall.Text>{format}</BadgeSmall.Text>
          </BadgeSmall>
        )}
        <BaseCard.Title testID="event-title">{title}</BaseCard.Title>
        <BaseCard.Description
          numberOfLines={2}
          testID="event-description"
          style={{ marginBottom: spacing('x1') }}
        >
          {description}
        </BaseCard.Description>
        {line('event-address', address)}
        {line('event-type', eventType)}
      </BaseCard.Body>
    </BaseCard>
  );
}

const eventCardStyles = StyleSheet.create({ card: { flexGrow: 1 } });
