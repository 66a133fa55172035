import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from './BottomSheet';
import type { BottomSheetHandle, BottomSheetProps } from './BottomSheetLayout';

const texts = {
  title: 'Photo 3 of 12, the living room with the view',
  body: 'Rotate, replace or delete it.',
  button: 'Make it the cover',
};

function Sheet({ name, ...props }: BottomSheetProps & { name: string }) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Button type="secondary" onPress={() => sheet.current?.open()}>
        <Button.Text>{name}</Button.Text>
      </Button>
      <BottomSheet ref={sheet} {...props}>
        <BottomSheet.Header title={texts.title} onPressIcon={() => sheet.current?.close()} />
        <BottomSheet.Body style={styles.padded}>
          <Text typography="body/s">{texts.body}</Text>
        </BottomSheet.Body>
        <BottomSheet.Footer style={styles.padded}>
          <Button onPress={() => sheet.current?.close()}>
            <Button.Text>{texts.button}</Button.Text>
          </Button>
        </BottomSheet.Footer>
      </BottomSheet>
    </>
  );
}

export const Usual = () => <Sheet name="Open the sheet" />;
export const Half = () => <Sheet name="Open half" snapHeight="50%" />;
export const FullScreen = () => <Sheet name="Open fully" isFullScreen />;
export const AboveTheKeyboard = () => <Sheet name="Open lifted" keyboardHeight={300} />;
export const WithoutMask = () => <Sheet name="Open without mask" hasMask={false} />;

const styles = StyleSheet.create({ padded: { padding: 16 } });
