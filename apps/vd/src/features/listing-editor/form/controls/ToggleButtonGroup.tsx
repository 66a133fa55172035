import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { FieldLayout } from '@vd/kit/layouts/FieldLayout';
import { ToggleButton } from '@vd/kit/ToggleButton';
import { View } from 'react-native';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';

/** A list holds codes once the agent has chosen, and may hold whole options before. */
const codeOf = (item: unknown) =>
  typeof item === 'object' && item && 'code' in item ? item.code : item;

const codesOf = (value: unknown) =>
  (Array.isArray(value) ? value : [])
    .map(codeOf)
    .map((code) => (code == null ? null : String(code)));

/** Any number of options. */
export function ToggleButtonGroup({
  id,
  errorFieldID,
  field,
  value,
  data = [],
  error,
  isEditable = true,
  onValueChange,
  showTitle = true,
  withBottomMargin = true,
  ref,
}: FieldControlProps) {
  const { toggleButtonGroup } = useTheme();
  const selectedCodes = codesOf(value);
  useFocusHandle(ref);
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : undefined}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <View style={toggleButtonGroup.container} {...injectViewId(id)}>
        {[data].flat().map((option) => (
          <ToggleButton
            key={option.code ?? ''}
            id={`listing-creation-toggle-button-${option.code}`}
            data={option}
            isSelected={selectedCodes.includes(option.code)}
            selectedCodes={selectedCodes}
            disabled={!isEditable}
            onPress={onValueChange}
          />
        ))}
      </View>
    </FieldLayout>
  );
}
