import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PageHeader } from './PageHeader';

test.each([
  [24, 88],
  [59, 123],
])(
  'below a bar of %i a high header is %i high: its own content has as much room as in others',
  (top, height) => {
    const options = { title: 'Insights', headerStyle: { minHeight: 88 } };
    const screenOfStack = { options } as unknown as NativeStackHeaderProps;
    const frame = { x: 0, y: 0, width: 390, height: 844 };
    render(
      <SafeAreaProvider initialMetrics={{ frame, insets: { top, right: 0, bottom: 0, left: 0 } }}>
        <PageHeader {...screenOfStack} />
      </SafeAreaProvider>,
    );
    expect(screen.root).toHaveStyle({ minHeight: height });
  },
);
