import { BadgeSmall } from '@tessel/badge';
import type { TesselIcon } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { BaseCard } from '../../kit/card';

interface Line {
  icon: TesselIcon;
  label: string;
}

export interface EventCardProps extends Omit<ComponentProps<typeof BaseCard>, 'children'> {
  title: string;
  description?: string;
  format?: string;
  address?: Line;
  eventType?: Line;
}

export function EventCard({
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
    <BaseCard {...card} imageAlt={`${title} image`} style={[styles.card, style]}>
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

const styles = StyleSheet.create({ card: { flexGrow: 1 } });
