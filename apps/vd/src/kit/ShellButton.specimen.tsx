import type { ButtonProps } from '@vd/kit/Button';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { StyleSheet, View } from 'react-native';

const { Plus, ChevronRight } = IconDeskora.icons;
const press = () => undefined;

const Types = (props: ButtonProps) => (
  <View style={styles.row}>
    {Object.values(Button.types).map((type) => (
      <Button key={type} type={type} onPress={press} title={{ name: type }} {...props} />
    ))}
  </View>
);

export const Small = () => <Types />;
export const Large = () => <Types size={Button.sizes.Large} />;
export const Icons = () => <Types icon={{ name: Plus }} iconRight={{ name: ChevronRight }} />;
export const IconAlone = () => <Types icon={{ name: Plus }} title={{ name: '' }} />;
export const Loading = () => <Types isLoading />;
export const Disabled = () => (
  <View style={styles.row}>
    <Button disabled title={{ name: 'Disabled' }} />
    <Button disabled isPrimary title={{ name: 'Disabled, primary' }} />
  </View>
);
export const LongText = () => (
  <Button title={{ name: 'Send the listing to the owner and ask for a confirmation' }} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
