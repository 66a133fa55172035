import { BottomModalView } from '@vd/kit/bottom-modal';
import { formatTestId } from '@vd/kit/range-values';
import { observer } from 'mobx-react-lite';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type OptionData, OptionList } from './OptionList';
import { DEFAULT_PARENT_CODE, type Option } from './options';
import { removeDot } from './removeDot';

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
