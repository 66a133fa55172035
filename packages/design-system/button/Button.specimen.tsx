import { CrossedLargeCloseOutline, PlusAddSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from './Button';
import type { ButtonType } from './ButtonProvider';
import { IconButton } from './IconButton';
import { RoundButton } from './RoundButton';

const types: ButtonType[] = ['primary', 'secondary', 'tertiary', 'light', 'dark', 'link'];
const longText = 'Send the listing to the owner and ask for a confirmation';
const press = () => undefined;

const Types = (props: ButtonProps) => (
  <View style={styles.row}>
    {types.map((type) => (
      <Button key={type} type={type} onPress={press} {...props}>
        <Button.Icon>
          <PlusAddSmallOutline />
        </Button.Icon>
        <Button.Text>{type}</Button.Text>
      </Button>
    ))}
  </View>
);

const RoundTypes = (props: ButtonProps) => (
  <View style={styles.row}>
    {types.map((type) => (
      <RoundButton key={type} type={type} onPress={press} aria-label={type} {...props}>
        <CrossedLargeCloseOutline />
      </RoundButton>
    ))}
  </View>
);

export const Enabled = () => <Types />;
export const Small = () => <Types small />;
export const Disabled = () => <Types disabled />;
export const Loading = () => <Types loading />;
export const LongText = () => (
  <Button onPress={press}>
    <Button.Text>{longText}</Button.Text>
  </Button>
);
export const Round = () => <RoundTypes />;
export const RoundSmall = () => <RoundTypes small />;
export const RoundDisabled = () => <RoundTypes disabled />;
export const RoundLoading = () => <RoundTypes loading />;
export const Bare = () => (
  <View style={styles.row}>
    {[{}, { small: true }, { disabled: true }, { loading: true }].map((state) => (
      <Surface key={JSON.stringify(state)} backgroundColor="fill/neutral/primary">
        <IconButton onPress={press} aria-label="Close" {...state}>
          <CrossedLargeCloseOutline />
        </IconButton>
      </Surface>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, padding: 2 },
});
