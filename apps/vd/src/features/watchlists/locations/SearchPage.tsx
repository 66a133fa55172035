import { KeyboardRoom } from '@platform/keyboard-room';
import { useNavigation } from '@react-navigation/native';
import { ArrowLeftOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { NavBar } from '@vd/kit/NavBar';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchInput, type SearchInputProps } from './SearchInput';

interface Props extends PropsWithChildren<Omit<SearchInputProps, 'onFocus'>> {
  title: string;
  /** Stands beneath the field. */
  notice?: ReactNode;
}

/** A page on which something is searched for. Going back changes nothing. */
export function SearchPage({ title, notice, children, ...input }: Props) {
  const { spacing } = useTessel();
  const navigation = useNavigation();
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
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <SearchInput {...input} />
        {notice}
      </View>
      <KeyboardRoom>{children}</KeyboardRoom>
    </Surface>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
