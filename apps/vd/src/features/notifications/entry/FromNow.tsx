import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useNotificationStyles } from '../styles';

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

/** Each unit up to the age that rounds to one of the next; in seconds. */
const units = [
  { name: 'seconds', length: 1, end: 59.5 },
  { name: 'minutes', length: minute, end: 59.5 * minute },
  { name: 'hours', length: hour, end: 23.5 * hour },
  { name: 'days', length: day, end: Number.POSITIVE_INFINITY },
];

/** How long ago something was, in as few letters as there can be. */
export function FromNow({ created }: { created: Date }) {
  const { formatMessage } = useLocalize();
  const { notificationCenterContent } = useNotificationStyles();
  const age = Math.abs(Date.now() - created.getTime()) / 1000;
  const unit = units.find(({ end }) => age < end);
  return (
    unit && (
      <Text style={notificationCenterContent.date}>
        {formatMessage(
          { id: `notifications.age.${unit.name}` },
          { count: Math.max(1, Math.round(age / unit.length)) },
        )}
      </Text>
    )
  );
}
