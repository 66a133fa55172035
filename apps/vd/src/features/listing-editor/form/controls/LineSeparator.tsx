import { injectViewId } from '@vd/kit/test-ids';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';

const stay = () => {};

/** A line between two groups of fields. */
export function LineSeparator({ ref }: Pick<FieldControlProps, 'ref'>) {
  useFocusHandle(ref, stay);
  return <View style={useTheme().lineSeparator.container} {...injectViewId('line-separator')} />;
}
