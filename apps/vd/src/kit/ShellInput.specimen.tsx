import { Input } from '@vd/kit/Input';
import { StyleSheet, View } from 'react-native';

export const States = () => (
  <View style={styles.column}>
    <Input label="Email address" />
    <Input label="Email address" defaultValue="hana@agency.example" />
    <Input label="Email address" defaultValue="hana@" error="Enter a valid email address." />
    <Input label="Password" defaultValue="secret" secureTextEntry />
    <Input label="Email address" defaultValue="hana@agency.example" editable={false} />
    <Input placeholder="No label" />
    <Input
      label="Your message"
      multiline
      numberOfLines={4}
      defaultValue={'Near the park.\nCall after six.'}
    />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 12 } });
