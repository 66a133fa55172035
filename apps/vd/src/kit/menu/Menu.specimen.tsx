import { useMenu } from '@vd/base/overlays/overlays';
import { Colors } from '@vd/base/theme/Colors';
import { Button } from '@vd/kit/Button';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuProvider } from './MenuProvider';

const press = () => undefined;
const entries = [
  { title: 'Enlarge to view', onPress: press },
  { title: 'Delete', onPress: press, textStyle: { color: Colors.red } },
];
const many = Array.from({ length: 8 }, (_, index) => ({ title: `Entry ${index}`, onPress: press }));

function Opener({ name, items }: { name: string; items: typeof entries | typeof many }) {
  const anchor = useRef<View>(null);
  const { show } = useMenu();
  return (
    <View ref={anchor}>
      <Button type={Button.types.Bordered} title={{ name }} onPress={() => show(anchor, items)} />
    </View>
  );
}

export const Menus = () => (
  <MenuProvider>
    <View style={styles.row}>
      <Opener name="Left" items={entries} />
      <Opener name="Long" items={many} />
      <Opener name="Right" items={entries} />
    </View>
  </MenuProvider>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
