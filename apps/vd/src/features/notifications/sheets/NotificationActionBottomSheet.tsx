import { Icon } from '@tessel/icon';
import {
  AnnotationBubbleCheckOutline,
  DeleteRemoveGarbageWasteTrashCanOutline,
} from '@tessel/icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNotificationStyles } from '../styles';
import { BottomSheet } from './BottomSheet';
import { NotificationActionType } from './NotificationActionType';

interface Props {
  isVisible: boolean;
  notificationId: string;
  scenario: NotificationActionType;
  onClose: () => void;
  onMarkAsRead: (id: string) => void;
  onDelete: (id: string) => void;
}

/** What a swipe does, for those who do not swipe. */
export function NotificationActionBottomSheet({
  isVisible,
  notificationId,
  scenario,
  onClose,
  onMarkAsRead,
  onDelete,
}: Props) {
  const { notificationCenterBottomSheetStyle } = useNotificationStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const actions = [
    {
      name: 'read',
      text: 'notifications.mark_read',
      icon: AnnotationBubbleCheckOutline,
      run: onMarkAsRead,
    },
    {
      name: 'delete',
      text: 'notifications.delete',
      icon: DeleteRemoveGarbageWasteTrashCanOutline,
      run: onDelete,
    },
  ].slice(scenario === NotificationActionType.Unread ? 0 : 1);

  return (
    <BottomSheet isOpen={isVisible} onClose={onClose} style={{ paddingBottom: bottom + 16 }}>
      {actions.map(({ name, text, icon, run }) => (
        <Touchable
          key={name}
          testID={`notification-action-${name}`}
          accessibilityRole="button"
          style={notificationCenterBottomSheetStyle.option}
          onPress={() => {
            run(notificationId);
            onClose();
          }}
        >
          <Icon icon={icon} />
          <Text style={notificationCenterBottomSheetStyle.optionText}>
            {formatMessage({ id: text })}
          </Text>
        </Touchable>
      ))}
    </BottomSheet>
  );
}
