import { FormScrollView } from '@platform/form-scroll-view';
import { useNavigation } from '@react-navigation/native';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { ArrowLeft } from '@vd/kit/artwork/controls/ArrowLeft';
import { NavBar } from '@vd/kit/NavBar';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface Props extends PropsWithChildren {
  title: string;
  footer?: ReactNode;
}

/** A screen about labels. */
export function LabelsPage({ title, footer, children }: Props) {
  const { spacing } = useTessel();
  const navigation = useNavigation();
  return (
    <Surface backgroundColor="surface" style={styles.screen}>
      <NavBar
        type="title-caption"
        safeArea
        title={title}
        titleTypography="label/l"
        leftIcon={ArrowLeft}
        onLeftIconPress={navigation.goBack}
      />
      <FormScrollView contentContainerStyle={{ gap: spacing('x4'), padding: spacing('x4') }}>
        {children}
      </FormScrollView>
      {footer}
    </Surface>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
