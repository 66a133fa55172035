/*
 * A page with a button for each of four lists of the same 1000 rows, in two kinds: from the design
 * system, and from plain framework parts with the same theme values. The names of kind and amount
 * make up the button titles, by which the benchmark finds them.
 */
import '@expo/metro-runtime';
import { Badge } from '@tessel/badge';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { Tessel } from '@tessel/theme';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import {
  FlatList,
  Text as FrameworkText,
  Button as PlainButton,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';

/**
 * Counted from 1, so the last is "Listing 1000", the text by which the benchmark knows that it has
 * reached the end.
 */
const rows = Array.from({ length: 1000 }, (_, index) => `Listing ${index + 1}`);
const texts = { status: 'Active', action: 'Promote' };

const TesselRow = ({ name }: { name: string }) => (
  <Surface borderWidth={1} borderRadius="medium" style={styles.row}>
    <Text typography="body/s">{name}</Text>
    <Badge color="green">
      <Badge.Text>{texts.status}</Badge.Text>
    </Badge>
    <Button small>
      <Button.Text>{texts.action}</Button.Text>
    </Button>
  </Surface>
);

/** Looks and answers a finger like the one above. */
const BareRow = ({ name }: { name: string }) => (
  <View style={[styles.row, bare.row]}>
    <FrameworkText style={bare.name}>{name}</FrameworkText>
    <View style={bare.badge}>
      <FrameworkText style={bare.status}>{texts.status}</FrameworkText>
    </View>
    <Pressable role="button" style={({ pressed }) => [bare.button, pressed && bare.pressed]}>
      <FrameworkText style={bare.action}>{texts.action}</FrameworkText>
    </Pressable>
  </View>
);

/**
 * These keys become the first word of the button titles; renaming one breaks the benchmark that
 * presses them.
 */
const kinds = { Tessel: TesselRow, Bare: BareRow };
/**
 * With whole, all 1000 rows belong to the first render. With undefined, FlatList keeps its own
 * small default and adds the rest in batches.
 */
const amounts = { whole: rows.length, scrolled: undefined };

/**
 * Two kinds times two amounts make four lists, such as "Bare scrolled". The elements are only
 * described here; their rows are rendered once a list is shown.
 */
const lists = Object.entries(kinds).flatMap(([kind, Row]) =>
  Object.entries(amounts).map(([how, initialNumToRender]) => ({
    name: `${kind} ${how}`,
    list: (
      <FlatList
        testID="rows"
        data={rows}
        initialNumToRender={initialNumToRender}
        maxToRenderPerBatch={50}
        updateCellsBatchingPeriod={10}
        renderItem={({ item }) => <Row name={item} />}
      />
    ),
  })),
);

/** Buttons that show and hide a list of either kind: all rows at once, or each as it comes up. */
function Rows() {
  // At most one list is shown. Going straight from one to another would let React keep the same
  // FlatList with its state, so a fresh start needs the first hidden in between.
  const [shown, setShown] = useState('');
  return (
    <View style={styles.page}>
      {lists.map(({ name }) => (
        <PlainButton key={name} title={name} onPress={() => setShown(shown === name ? '' : name)} />
      ))}
      {lists.find(({ name }) => name === shown)?.list}
    </View>
  );
}

const { borderRadius, color, spacing, typography } = Tessel.create();

/**
 * The height of the page bounds the list, which then scrolls within itself. The benchmark scrolls
 * the list, not the window.
 */
const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 8 },
});

const bare = StyleSheet.create({
  row: {
    borderWidth: 1,
    borderRadius: borderRadius('medium'),
    borderColor: color('border/active/primary'),
  },
  name: { ...typography('body/s'), color: color('text/active/primary') },
  badge: {
    padding: spacing('x2', 1),
    borderWidth: 1,
    borderRadius: borderRadius('small'),
    borderColor: color('border/success/primary'),
    backgroundColor: color('fill/success/secondary'),
  },
  status: { ...typography('body/xs'), color: color('text/success/tertiary') },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing('x4', 1),
    borderWidth: 1,
    borderRadius: borderRadius('full'),
    borderColor: color('border/active/quaternary'),
    backgroundColor: color('fill/active/primary'),
    boxShadow: '0 2px 4px #282C2E33',
  },
  pressed: { opacity: 0.8, boxShadow: 'none' },
  action: { ...typography('label/s'), color: color('text/static/primary') },
});

// Comes last, as rendering reads the styles above, and constants cannot be read before they are
// set.
registerRootComponent(Rows);
