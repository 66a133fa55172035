import { useLabels } from '@tessel/labels';
import { withStaticProperties } from '@tessel/theme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { ActivityIndicator, type ActivityIndicatorProps, Platform } from 'react-native';

/** Both look alike. */
export const LoaderType = { Default: 'DEFFAUL', Native: 'NATIVE' } as const;

export interface LoaderProps extends ActivityIndicatorProps {
  id?: string;
  type?: (typeof LoaderType)[keyof typeof LoaderType];
}

function LoaderView({ id, type: _, ...indicator }: LoaderProps) {
  const { androidColor } = useTheme().loader;
  return (
    <ActivityIndicator
      accessibilityLabel={useLabels().loading}
      {...injectViewId(id)}
      color={Platform.select({ ios: undefined, default: androidColor })}
      {...indicator}
    />
  );
}
LoaderView.displayName = 'Loader';

export const Loader = withStaticProperties(LoaderView, { types: LoaderType });
