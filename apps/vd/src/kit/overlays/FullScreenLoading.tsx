import { useValue } from '@vd/base/hooks/useValue';
import {
  fullScreenLoadingContext,
  type LoadingRequest,
} from '@vd/base/overlays/fullScreenLoadingContext';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Layer } from './Layer';
import { useShown } from './useShown';

/** Covers the screens while an operation runs that says itself when it ends. */
export function FullScreenLoading({ children }: PropsWithChildren) {
  const loading = useShown<LoadingRequest>();
  const value = useValue({ show: loading.show, dismiss: loading.close });
  return (
    <fullScreenLoadingContext.Provider value={value}>
      <Layer shown={loading} over={children}>
        {(request) => <LoadingBox {...request} />}
      </Layer>
    </fullScreenLoadingContext.Provider>
  );
}

function LoadingBox({ loadingText }: LoadingRequest) {
  const { fullScreenLoading } = useTheme();
  return (
    <View style={fullScreenLoading.root} aria-busy>
      <View style={fullScreenLoading.container}>
        <View style={fullScreenLoading.loaderBox}>
          <Loader size="large" color={Colors.white} />
          {!!loadingText && (
            <Text type="caption" style={fullScreenLoading.text}>
              {loadingText}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}
