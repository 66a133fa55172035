import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';

/** A page of rules to read. */
export const RulesScreen = ({ title, rules }: { title: string; rules: string[] }) => (
  <EditScreenWrapper header={{ title }}>
    <View style={{ gap: useTessel().spacing('x4') }}>
      {rules.map((rule) => (
        <Text key={rule} typography="body/s">
          {rule}
        </Text>
      ))}
    </View>
  </EditScreenWrapper>
);
