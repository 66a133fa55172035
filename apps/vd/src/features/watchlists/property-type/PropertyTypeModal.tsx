import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill, CircleOutline } from '@tessel/icons';
import { MultiChips } from '@tessel/selection';
import { Tabs } from '@tessel/tabs';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { BottomShelf } from '@vd/kit/bottom-shelf';
import { DEFAULT_PARENT_CODE, type Option } from '@vd/kit/selection-list';
import { useLocalize } from '@vd/shell/locale';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

interface Props {
  isVisible: boolean;
  groups: readonly Option[];
  group: string;
  onGroupChange: (code: string) => void;
  /** Of the chosen group. */
  types: readonly Option[];
  selected: readonly string[];
  onPressType: (code: string) => void;
  onClose: () => void;
  onApply: () => void;
}

/** One group of property types, and any number of the types in it. */
export function PropertyTypeModal({
  isVisible,
  groups,
  group,
  onGroupChange,
  types,
  selected,
  onPressType,
  onClose,
  onApply,
}: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { height } = useWindowDimensions();
  return (
    <BottomModalView
      isVisible={isVisible}
      title={formatMessage({ id: 'add.property.type' })}
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      <View style={{ height: height * 0.6 }}>
        <Tabs selectedTabId={group} onChange={onGroupChange}>
          {groups.map(({ code, description }) => (
            <Tabs.Tab key={code} id={code} label={description} />
          ))}
        </Tabs>
        <ScrollView
          style={styles.types}
          contentContainerStyle={[
            styles.chips,
            { gap: spacing('x2'), paddingVertical: spacing('x4') },
          ]}
        >
          {types.map(({ code, description }) => {
            const isSelected = selected.includes(code);
            return (
              <MultiChips
                key={code}
                checked={isSelected}
                onSelectionChange={() => onPressType(code)}
              >
                {code !== DEFAULT_PARENT_CODE && (
                  <MultiChips.Icon>
                    {isSelected ? (
                      <CheckRadioCircleCheckboxCheckCheckmarkConfirmFill />
                    ) : (
                      <CircleOutline />
                    )}
                  </MultiChips.Icon>
                )}
                <MultiChips.Label>{description}</MultiChips.Label>
              </MultiChips>
            );
          })}
        </ScrollView>
        <BottomShelf
          id="property-type-modal"
          primaryLabel={formatMessage({ id: 'common.apply' })}
          onPressPrimary={onApply}
          style={{ margin: -spacing('x4') }}
        />
      </View>
    </BottomModalView>
  );
}

const styles = StyleSheet.create({
  types: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
});
