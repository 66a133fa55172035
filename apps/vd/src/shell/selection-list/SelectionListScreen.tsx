import { Button } from '@vd/kit/button';
import { Checkbox } from '@vd/kit/checkbox';
import { Input } from '@vd/kit/input';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export interface Choice {
  code: string;
  description: string;
  subDescription?: string;
  image?: ComponentType;
}

interface Props<Navigation> {
  route: {
    params: {
      data: Choice[];
      selectedCode?: string;
      isSearchBarVisible?: boolean;
      isSeparatorVisible?: boolean;
      /** Otherwise a press on a choice saves it. */
      isSaveButtonVisible?: boolean;
      onSaveButtonPress: (code: string, navigation: Navigation) => void;
    };
  };
  navigation: Navigation;
}

/** One choice out of a list. */
export function SelectionListScreen<Navigation>({ route, navigation }: Props<Navigation>) {
  const {
    data,
    selectedCode = '',
    isSearchBarVisible,
    isSeparatorVisible,
    isSaveButtonVisible,
    onSaveButtonPress,
  } = route.params;
  const { base, sortBy, separator, bottomView } = useTheme();
  const { formatMessage } = useLocalize();
  const [selected, setSelected] = useState(selectedCode);
  const [search, setSearch] = useState('');

  const press = (code: string) => {
    setSelected(code);
    if (!isSaveButtonVisible) onSaveButtonPress(code, navigation);
  };
  const isFound = ({ description }: Choice) =>
    description.toLowerCase().includes(search.trim().toLowerCase());

  return (
    <SafeAreaView style={base.container} edges={['bottom']}>
      <ScrollView contentContainerStyle={base.contentContainer} keyboardShouldPersistTaps="handled">
        {isSearchBarVisible && (
          <Input
            label={formatMessage({ id: 'common.search' })}
            value={search}
            onChangeText={setSearch}
          />
        )}
        {data.filter(isFound).map(({ code, description, subDescription, image: Picture }) => (
          <View key={code}>
            <Touchable
              id={`selection-${code}`}
              accessibilityRole="radio"
              aria-checked={code === selected}
              aria-label={description}
              style={sortBy.rowContainer}
              onPress={() => press(code)}
            >
              {Picture && (
                <View style={sortBy.picture}>
                  <Picture />
                </View>
              )}
              <Text style={[sortBy.choice, code === selected && sortBy.activeTitle]}>
                {description}
              </Text>
              {!!subDescription && <Text style={sortBy.descriptionText}>{subDescription}</Text>}
              <View style={sortBy.rightRowContainer}>
                <Checkbox isChecked={code === selected} disabled />
              </View>
            </Touchable>
            {isSeparatorVisible && <View style={separator.container} />}
          </View>
        ))}
      </ScrollView>
      {isSaveButtonVisible && (
        <View style={bottomView.container}>
          <Button
            id="selection-save"
            size={Button.sizes.Large}
            style={sortBy.save}
            title={{ name: formatMessage({ id: 'common.save' }) }}
            onPress={() => onSaveButtonPress(selected, navigation)}
          />
        </View>
      )}
    </SafeAreaView>
  );
}
