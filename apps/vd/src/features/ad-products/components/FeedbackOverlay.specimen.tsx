import { CheckOutline } from '@tessel/icons';
import { View } from 'react-native';
import type { FeedbackOverlayProps } from './FeedbackOverlay';
import { FeedbackOverlay } from './FeedbackOverlay';

const Badge = (badge: FeedbackOverlayProps) => (
  <View style={{ height: 160 }}>
    <FeedbackOverlay {...badge} />
  </View>
);

export const Loading = () => <Badge isLoader text="Saving your watchlist" />;
export const Done = () => <Badge icon={CheckOutline} text="Saved" animated />;
