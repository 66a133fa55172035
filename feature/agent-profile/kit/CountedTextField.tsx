import type { InputProps } from '@tessel/text-field';
import { TextField } from '@tessel/text-field';
import { useAtom, type WritableAtom } from 'jotai';
import { StyleSheet } from 'react-native';

interface Props extends InputProps {
  textAtom: WritableAtom<string, [string], void>;
  title: string;
  maxLength: number;
}

/** A text that lies in an atom, and how much of its room is used. */
export function CountedTextField({ textAtom, title, maxLength, ...input }: Props) {
  const [text, setText] = useAtom(textAtom);
  return (
    <TextField maxLength={maxLength} currentLength={text.length}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input value={text} onChangeText={setText} {...input} />
      </TextField.InputLayout>
      <TextField.HelperLayout style={styles.counter}>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
}

const styles = StyleSheet.create({ counter: { justifyContent: 'flex-end' } });
