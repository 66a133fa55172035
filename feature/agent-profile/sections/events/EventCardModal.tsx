import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  CalendarTimeClockOutline,
  ChainLinkOutline,
  InfoCircleTooltipOutline,
  PinLocationOutline,
  type TesselIcon,
} from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmationModal } from '../../kit/sheet/ConfirmationModal';
import {
  TesselBottomModalWrapper,
  type TesselBottomModalWrapperProps,
} from '../../kit/sheet/TesselBottomModalWrapper';
import { type Save, useSaving } from '../../kit/useSaving';
import { getDomain } from '../../links';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { DefaultEvent } from './DefaultEvent';
import { deleteEventActionAtom, deleteEventResultAtom, type ShownEvent } from './eventAtoms';
import { formatEventTime } from './time/formatEventTime';

interface Props extends TesselBottomModalWrapperProps {
  event: ShownEvent;
  onEventLinkPress: () => void;
}

interface DeleteEventProps {
  id: ShownEvent['id'];
  save: Save;
  onDeleted: () => void;
}

function DeleteEvent({ id, save, onDeleted }: DeleteEventProps) {
  const translate = useAgentsTranslation();
  const remove = useSetAtom(deleteEventActionAtom);
  const isLoading = useAtomValue(deleteEventResultAtom)?.status === 'loading';
  const [isAsking, setAsking] = useState(false);

  const confirm = () =>
    save(
      async () => {
        const outcome = await remove({ id });
        remove(null);
        return outcome;
      },
      () => {
        setAsking(false);
        onDeleted();
      },
      {
        waiting: translate('deleting_event'),
        success: translate('updated_successfully'),
        failure: translate('delete_event_failure'),
      },
    );

  return (
    <>
      <Button type="secondary" onPress={() => setAsking(true)} testID="delete-event">
        <Button.Text>{translate('delete_event')}</Button.Text>
      </Button>
      <ConfirmationModal
        isVisible={isAsking}
        isLoading={isLoading}
        title={translate('delete_event')}
        description={translate('delete_event_question')}
        confirmButtonText={translate('delete_event_confirm')}
        onClose={() => setAsking(false)}
        onConfirm={confirm}
      />
    </>
  );
}

/** Everything about one event, which the agent can delete. */
export function EventCardModal({ event, onEventLinkPress, ...sheet }: Props) {
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const save = useSaving('events');
  const { id, eventName, description, eventFormat, eventImage, eventLocation, eventLink } = event;
  const { startDate, startTime, endDate, endTime } = event;
  return (
    <TesselBottomModalWrapper id="event-details" title={translate('event_details')} {...sheet}>
      <ScrollView style={styles.scroll} contentContainerStyle={{ gap: spacing('x3') }}>
        {eventImage ? (
          <TesselImage src={eventImage} aspectRatio="4:3" objectFit="cover" />
        ) : (
          <DefaultEvent />
        )}
        <Text role="heading" typography="label/l">
          {eventName}
        </Text>
        <View style={{ gap: spacing('x2') }}>
          <IconWithText
            icon={CalendarTimeClockOutline}
            text={formatEventTime(startDate, startTime, endDate, endTime)}
          />
          <IconWithText
            icon={InfoCircleTooltipOutline}
            text={translate(`event_format_${eventFormat}`)}
          />
          <IconWithText icon={PinLocationOutline} text={eventLocation} />
          <IconWithText
            underline
            icon={ChainLinkOutline}
            text={getDomain(eventLink ?? '')}
            onPress={onEventLinkPress}
            testID="event-link"
          />
        </View>
        {description !== '' && <Text typography="body/s">{description}</Text>}
        <DeleteEvent id={id} save={save} onDeleted={sheet.onClosePress} />
      </ScrollView>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({ scroll: { maxHeight: 560 } });

interface IconWithTextProps {
  icon: TesselIcon;
  text?: string;
  onPress?: () => void;
  underline?: boolean;
  testID?: string;
}

/** One thing to know about an event. */
function IconWithText({ icon, text, onPress, underline = false, testID }: IconWithTextProps) {
  const { spacing } = useTessel();
  if (!text) return null;
  return (
    <Pressable
      accessibilityRole={onPress && 'link'}
      disabled={!onPress}
      onPress={onPress}
      testID={testID}
      style={[iconWithTextStyles.row, { gap: spacing('x2') }]}
    >
      <Icon icon={icon} width={16} height={16} />
      <Text
        typography="label/xs"
        color="text/active/primary"
        style={[iconWithTextStyles.text, underline && iconWithTextStyles.underlined]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const iconWithTextStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    maxWidth: '100%',
  },
  text: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
});
