import { RadioGroup } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { extractOptionData, keyExtractor, type Option } from './options';

export type OptionData = Option & { selected: boolean };

interface OptionListProps {
  id: string;
  options?: readonly Option[];
  selectedCode: string;
  onPressItem: (option: OptionData) => void;
}

/** Options of which one is chosen. It scrolls to that one once its sheet has opened. */
export function OptionList({ id, options, selectedCode, onPressItem }: OptionListProps) {
  const { spacing } = useTessel();
  const list = useRef<FlatList>(null);
  const data = extractOptionData(options, selectedCode) ?? [];
  const selectedIndex = data.findIndex(({ selected }) => selected);

  useEffect(() => {
    if (selectedIndex < 1) return undefined;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: selectedIndex, animated: true }),
      300,
    );
    return () => clearTimeout(timer);
  }, [selectedIndex]);

  return (
    <RadioGroup
      value={selectedCode}
      onValueChange={(code) => {
        const option = data.find((one) => one.code === code);
        if (option) onPressItem(option);
      }}
    >
      <FlatList
        {...injectViewId(id)}
        ref={list}
        data={data}
        keyExtractor={keyExtractor}
        initialNumToRender={15}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
        }
        renderItem={({ item }) => (
          <RadioGroup.Radio
            value={item.code}
            style={{ paddingVertical: spacing('x3') }}
            {...injectViewId('list-item')}
          >
            <RadioGroup.Radio.Label typography="body/s" style={{ flex: 1 }}>
              {item.description}
            </RadioGroup.Radio.Label>
          </RadioGroup.Radio>
        )}
      />
    </RadioGroup>
  );
}
