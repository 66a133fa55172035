import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditButton, type EditButtonProps } from '../../../kit/edit-screen/EditButton';

/** A block with an edit button in its corner. */
export const EditableSection = ({
  children,
  ...button
}: EditButtonProps & { children: ReactNode }) => (
  <View>
    {children}
    <EditButton {...button} style={[styles.button, button.style]} />
  </View>
);

const styles = StyleSheet.create({ button: { position: 'absolute', top: 8, right: 8, zIndex: 1 } });
