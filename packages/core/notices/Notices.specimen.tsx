import { View } from 'react-native';
import { NoticeHost } from './NoticeHost';
import { notices } from './tell';

const tryAgain = () => undefined;

export const Notices = () => {
  notices.replace([
    { text: 'Boost is running: Holland Grove Residences', stays: true },
    { text: 'Not saved. Check your connection.', isFailure: true, retry: tryAgain, stays: true },
  ]);
  return (
    <View style={{ height: 320 }}>
      <NoticeHost />
    </View>
  );
};
