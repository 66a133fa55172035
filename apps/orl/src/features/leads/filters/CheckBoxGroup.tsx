import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CheckBoxComponent } from './CheckBoxComponent';
import type { FilterOption } from './FilterState';

interface Props {
  options: FilterOption[];
  onChangeValue: (change: { updatedOptions: FilterOption[] }) => void;
  /** Of the group, in which two options stand side by side. */
  widthSize?: number;
  /** Each change shows the given options anew. */
  clearSelection?: boolean;
  style?: StyleProp<ViewStyle>;
  checkboxLabelStyle?: StyleProp<TextStyle>;
}

const isAll = ({ id }: FilterOption) => id === 'all';

/** The options after a press. One that stands for all is never checked beside others. */
export function press(options: FilterOption[], id: string) {
  const all = options.find(isAll);
  const others = options.filter((option) => !isAll(option));
  const check = (isChecked: (option: FilterOption) => boolean) =>
    options.map((option) => ({ ...option, checked: isChecked(option) }));

  const flipped = (option: FilterOption) => option.checked !== (option.id === id);
  const count = others.filter(flipped).length;
  if (all && (id === all.id || count === 0 || count === others.length)) return check(isAll);
  return check((option) => !isAll(option) && flipped(option));
}

/** Options of which an agent may choose several. */
export function CheckBoxGroup({
  options,
  onChangeValue,
  widthSize,
  clearSelection,
  style,
  checkboxLabelStyle,
}: Props) {
  const [shown, setShown] = useState(options);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `clearSelection`
  useEffect(() => setShown(options), [options, clearSelection]);

  function change(id: string) {
    const updatedOptions = press(shown, id);
    setShown(updatedOptions);
    onChangeValue({ updatedOptions });
  }

  const width = widthSize ? (widthSize - 16) / 2 : '50%';
  return (
    <View style={[styles.group, style]}>
      {shown.map(({ id, label, checked }) => (
        <CheckBoxComponent
          key={id}
          testId={id}
          label={label}
          checked={checked}
          onChangeValue={() => change(id)}
          style={[styles.option, { width }]}
          labelStyle={checkboxLabelStyle}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { minHeight: 48 },
});
