import { RadioGroup } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { formatTestId } from '@vd/kit/formatTestId';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { FlatList, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { DEFAULT_PARENT_CODE, extractOptionData, keyExtractor, type Option } from './options';

export interface SelectionListModalProps {
  fieldId: string;
  visibility: boolean;
  title?: string;
  options?: readonly Option[];
  /** Knows the code that the field holds, if any. */
  viewModel: { getDefaultValue: (fieldId: string) => unknown };
  /** It is for the caller to keep the choice and to close the sheet. */
  onPressItem: (option: OptionData) => void;
  /** May be called twice for one closing. */
  onHideRequest: () => void;
  /** Replaces the height of the list, half that of the screen. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The options of a field in a sheet. With nothing chosen the default option is. */
export const SelectionListModal = observer(
  ({
    fieldId,
    visibility,
    title,
    options,
    viewModel,
    onPressItem,
    onHideRequest,
    containerStyle,
  }: SelectionListModalProps) => {
    const { height } = useWindowDimensions();
    const header = removeDot(title);
    return (
      <BottomModalView
        id={fieldId}
        isVisible={visibility}
        title={header}
        onClosePress={onHideRequest}
        onDismiss={onHideRequest}
        enableContentPanningGesture={false}
        enableHandlePanningGesture={false}
      >
        <View style={containerStyle ?? { height: height / 2 }}>
          <OptionList
            id={`${formatTestId(header)}-container`}
            options={options}
            selectedCode={String(viewModel.getDefaultValue(fieldId) ?? DEFAULT_PARENT_CODE)}
            onPressItem={onPressItem}
          />
        </View>
      </BottomModalView>
    );
  },
);
SelectionListModal.displayName = 'SelectionListModal';

type OptionData = Option & { selected: boolean };

interface OptionListProps {
  id: string;
  options?: readonly Option[];
  selectedCode: string;
  onPressItem: (option: OptionData) => void;
}

/** Options of which one is chosen. It scrolls to that one once its sheet has opened. */
function OptionList({ id, options, selectedCode, onPressItem }: OptionListProps) {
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

/** The text that a header shows for a title. */
const removeDot = (title = '') => title.replaceAll('.', '');
