import { TesselNotificationAlert } from '@vd/kit/TesselNotificationAlert';

export const Failure = () => (
  <TesselNotificationAlert
    type="error"
    title="Your message was not sent"
    caption="WhatsApp could not be opened on this phone. Install it, or send the message from another phone that you use."
    numberOfLinesCaption={3}
  />
);
export const Success = () => <TesselNotificationAlert type="success" title="Saved" />;
