import { View } from 'react-native';
import { ActionTip } from './ActionTip';

const leave = () => undefined;

export const Tips = () => (
  <View style={{ width: 288, gap: 16 }}>
    <ActionTip
      pointer="up"
      pointerStyle={{ alignSelf: 'flex-start', marginLeft: 24 }}
      text="See how often this listing was seen."
      onClose={leave}
    />
    <ActionTip text="See how often this listing was seen." onClose={leave} isCrossStrong />
    <ActionTip
      pointer="down"
      step="1/3"
      text="Who looked at your listing, by day and by where they found it."
      action="Next"
      onAction={leave}
      onClose={leave}
    />
    <ActionTip
      title="Still available?"
      text="Tell buyers with one tap."
      action="Got it"
      onAction={leave}
      onClose={leave}
    />
  </View>
);
