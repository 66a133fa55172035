/*
 * Renders sample alerts for looking at: one in each colour, one with texts too long to fit and one
 * with a title alone. All go through `Sample`, which passes its remaining props to the alert and
 * puts its children after the texts, where the close button belongs.
 */
import { StyleSheet, View } from 'react-native';
import { Alert, type AlertProps } from './Alert';
import type { AlertColor } from './AlertContextProvider';

/**
 * The closing undefined stands for an alert without a colour; it gets the key 'none' and its own
 * title below.
 */
const colors: (AlertColor | undefined)[] = [
  'light',
  'dark',
  'orange',
  'red',
  'green',
  'gray',
  undefined,
];

type Texts = AlertProps & { title: string; body?: string };

/**
 * Without a `body` the second text is left out altogether, so it takes up no gap in the layout.
 */
const Sample = ({ title, body, children, ...alert }: Texts) => (
  <Alert {...alert}>
    <Alert.Icon />
    <Alert.Layout>
      <Alert.Layout.Title>{title}</Alert.Layout.Title>
      {body && <Alert.Layout.BodyText>{body}</Alert.Layout.BodyText>}
    </Alert.Layout>
    {children}
  </Alert>
);

export const Colours = () => (
  <View style={styles.column}>
    {colors.map((color) => (
      <Sample
        key={color ?? 'none'}
        color={color}
        title={color ?? 'No colour'}
        body="Three photos were taken down. Replace them so that the listing stays complete."
      >
        <Alert.CloseButton onPress={() => undefined} />
      </Sample>
    ))}
  </View>
);

export const LongTexts = () => (
  <Sample
    color="orange"
    title="A title that goes on for longer than two lines of a phone and is therefore cut at its end"
    body="A body that goes on for longer than two lines of a phone is cut as well, so that the alert never grows over the page that it stands on."
  />
);

export const TitleAlone = () => <Sample color="green" title="Saved" />;

const styles = StyleSheet.create({ column: { gap: 12 } });
