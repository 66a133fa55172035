import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { ArrowLeftOutline } from '@tessel/icons';
import { SearchField } from '@tessel/search-field';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { NavBar } from '@vd/kit/nav-bar';
import { replaceQuotes } from '@vd/shell/utilities/text';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  title: string;
  placeholder: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Does more than empty the text. */
  onClear?: () => void;
  onSubmit?: () => void;
  /** Stands beneath the field. */
  notice?: ReactNode;
}

/** A page on which something is searched for. Going back changes nothing. */
export function SearchPage({
  title,
  placeholder,
  text,
  onChangeText,
  onClear = () => onChangeText(''),
  onSubmit,
  notice,
  children,
}: Props) {
  const { spacing } = useTessel();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title={title}
        titleTypography="title/xs"
        leftIcon={ArrowLeftOutline}
        onLeftIconPress={navigation.goBack}
      />
      <View style={{ gap: spacing('x2'), padding: spacing('x4'), paddingTop: 0 }}>
        <SearchField currentLength={text.length}>
          <SearchField.InputLayout>
            <SearchField.InputLayout.Input
              value={text}
              placeholder={placeholder}
              returnKeyType="done"
              autoCorrect={false}
              onChangeText={(typed) => onChangeText(replaceQuotes(typed))}
              onSubmitEditing={onSubmit}
            />
            {!!text && <SearchField.InputLayout.ClearButton onPress={onClear} />}
          </SearchField.InputLayout>
        </SearchField>
        {notice}
      </View>
      <View style={styles.page}>{children}</View>
    </Surface>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
