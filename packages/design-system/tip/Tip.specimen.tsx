import { View } from 'react-native';
import { Tip } from './Tip';

const leave = () => undefined;

export const Tips = () => (
  <View style={{ width: 288, gap: 16 }}>
    <Tip
      pointer="up"
      pointerStyle={{ alignSelf: 'flex-start', marginLeft: 24 }}
      text="See how often this listing was seen."
      onClose={leave}
    />
    <Tip text="See how often this listing was seen." onClose={leave} isCrossStrong />
    <Tip
      pointer="down"
      step="1/3"
      text="Who looked at your listing, by day and by where they found it."
      action="Next"
      onAction={leave}
      onClose={leave}
    />
    <Tip
      title="Still available?"
      text="Tell buyers with one tap."
      action="Got it"
      onAction={leave}
      onClose={leave}
    />
  </View>
);
