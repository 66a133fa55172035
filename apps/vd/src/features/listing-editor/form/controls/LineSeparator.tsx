import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { View } from 'react-native';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';

const stay = () => {};

/** A line between two groups of fields. */
export function LineSeparator({ ref }: Pick<FieldControlProps, 'ref'>) {
  useFocusHandle(ref, stay);
  return <View style={useTheme().lineSeparator.container} {...injectViewId('line-separator')} />;
}
