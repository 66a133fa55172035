import { Video, type VideoProps, type VideoStatus } from '@platform/video';
import { Spinner } from '@tessel/spinner';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export function VideoPlayer({ style, ...video }: VideoProps) {
  const [status, setStatus] = useState<VideoStatus>('loading');
  const isLoading = status === 'loading' || status === 'idle';
  return (
    <View style={style}>
      <Video {...video} onStatusChange={setStatus} style={styles.video} />
      {isLoading && (
        <View style={styles.loading}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: '100%' },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
