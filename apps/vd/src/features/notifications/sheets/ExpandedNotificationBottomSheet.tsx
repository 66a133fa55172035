import { SheetScrollView } from '@core/sheets';
import { Button } from '@tessel/button';
import { Text } from '@vd/kit/text/Text';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { NotificationItem } from '../createMapNotification';
import { useNotificationStyles } from '../styles';
import { BottomSheet } from './BottomSheet';

const maxHeight = 600;

interface Props {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  description: string;
  ctaButton?: NotificationItem['ctaButton1'];
  sendAnalytics?: () => void;
}

/** The longer text of a notification. */
export function ExpandedNotificationBottomSheet({
  isVisible,
  onClose,
  title,
  description,
  ctaButton,
  sendAnalytics,
}: Props) {
  const { notificationCenterBottomSheet } = useNotificationStyles();
  const { bottom } = useSafeAreaInsets();
  // Long texts need more room; those that need more than there is are scrolled.
  const height = title.length + description.length + 90 + (ctaButton ? 80 : 0);

  return (
    <BottomSheet
      isOpen={isVisible}
      onClose={onClose}
      style={{ height: Math.min(height, maxHeight) + bottom, paddingBottom: bottom + 16 }}
    >
      <Text numberOfLines={2} style={notificationCenterBottomSheet.title}>
        {title}
      </Text>
      <SheetScrollView>
        <Text style={notificationCenterBottomSheet.description}>
          {description
            .split('<br/>')
            .map((line) => line.trim())
            .join('\n')}
        </Text>
      </SheetScrollView>
      {ctaButton && (
        <Button
          testID="notification-bottom-sheet-cta"
          onPress={() => {
            sendAnalytics?.();
            onClose();
            ctaButton.onPress();
          }}
        >
          <Button.Text>{ctaButton.label}</Button.Text>
        </Button>
      )}
    </BottomSheet>
  );
}
