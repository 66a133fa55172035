import { type Ref, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

/** In a test a page is an empty view, whose events the test fires: `fireEvent(page, 'message', …)`. */
export function WebView({ ref, ...props }: ViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({
    reload: jest.fn(),
    goBack: jest.fn(),
    injectJavaScript: jest.fn(),
  }));
  return <View {...props} />;
}
