import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import type { NotificationAlertProps } from '@vd/kit/NotificationAlert';
import { NotificationAlert } from '@vd/kit/NotificationAlert';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

export interface IntroTooltipViewProps
  extends Pick<
    NotificationAlertProps,
    'title' | 'description' | 'containerStyle' | 'arrowPosition' | 'arrowDirection'
  > {
  actionTitle?: string;
  handleActionPress?: () => void;
  handleClosePress?: () => void;
}

/** A tip that the agent can close. It keeps out of the way of automated runs. */
export const IntroTooltipView = observer(
  ({
    actionTitle,
    handleActionPress,
    handleClosePress,
    containerStyle,
    ...alert
  }: IntroTooltipViewProps) => {
    const [height, setHeight] = useState(0);
    const { formatMessage } = useLocalize();
    const { emptyNotificationAlert } = useTheme().list;
    if (useStore().appState.isAutomationMode) return null;

    return (
      <NotificationAlert
        {...alert}
        buttonTitle={actionTitle || formatMessage({ id: 'notification_alert.learn_more' })}
        onPress={handleActionPress}
        onClosePress={handleClosePress}
        containerStyle={[containerStyle, height === 0 && emptyNotificationAlert]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      />
    );
  },
);
IntroTooltipView.displayName = 'IntroTooltipView';
