import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { FilterLayout } from '@vd/kit/layouts/FilterLayout';
import { QuickFilter } from '@vd/kit/QuickFilter';
import { useState } from 'react';
import { View } from 'react-native';
import { MultiselectOverlay } from '../../list/header/MultiselectOverlay';
import type { SheetFilterProps } from './QuickFilterProps';

interface Choice<Code> {
  id: string;
  /** The key of its text. */
  label: string;
  code: Code;
}

interface Props<Code> extends Pick<SheetFilterProps, 'isModalVisible' | 'onModalVisibilityChange'> {
  id: string;
  /** The key of what the chip says: what is chosen. */
  title?: string;
  sheetId: string;
  /** The key of the heading of the sheet. */
  sheetTitle: string;
  backdropOpacity?: number;
  choices: readonly Choice<Code>[];
  /** The code of the choice in force. */
  value: Code;
  onApply: (code: Code) => void;
}

/** A chip that says what is chosen, and a sheet to choose otherwise. */
export function ChoiceFilter<Code extends string>({
  id,
  title,
  sheetId,
  sheetTitle,
  backdropOpacity,
  choices,
  value,
  onApply,
  isModalVisible,
  onModalVisibilityChange,
}: Props<Code>) {
  const { formatMessage } = useLocalize();
  const { quickFilters } = useTheme();
  const [pending, setPending] = useState<Code>();
  const chosen = pending ?? value;

  return (
    <>
      <MultiselectOverlay>
        <QuickFilter
          id={id}
          isActive
          isOn={false}
          title={title && formatMessage({ id: title })}
          containerStyle={quickFilters.chip}
          onPress={() => onModalVisibilityChange(true)}
        />
      </MultiselectOverlay>
      <BottomModalView
        title={formatMessage({ id: sheetTitle })}
        isVisible={isModalVisible}
        onClosePress={() => onModalVisibilityChange(false)}
        backdropOpacity={backdropOpacity}
        onDismiss={() => {
          setPending(undefined);
          onModalVisibilityChange(false);
        }}
      >
        <FilterLayout id={sheetId} onButtonPress={() => onApply(chosen)}>
          <View style={quickFilters.choices}>
            {choices.map(({ id: choiceId, label, code }) => (
              <QuickFilter
                key={code}
                id={choiceId}
                title={formatMessage({ id: label })}
                isActive={code === chosen}
                containerStyle={quickFilters.choice}
                onPress={() => setPending(code)}
              />
            ))}
          </View>
        </FilterLayout>
      </BottomModalView>
    </>
  );
}
