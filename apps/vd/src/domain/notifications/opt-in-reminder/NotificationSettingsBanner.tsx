import { observer } from 'mobx-react-lite';
import { OptInReminder } from './OptInReminder';
import { useOptInReminder } from './useOptInReminder';

/** Reminds agents, now and then, to switch notifications on. */
export const NotificationSettingsBanner = observer(() => <OptInReminder {...useOptInReminder()} />);
