import { Icon } from '@tessel/icon';
import { ArrowRightOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

interface Props {
  id: string;
  title: string;
  description: string;
  icon: ComponentType<SvgProps>;
  onPress: () => void;
}

export function SupportCenterCard({ id, title, description, icon: Picture, onPress }: Props) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      testID={`test-${id}`}
      onPress={onPress}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="medium"
      backgroundColor="fill/neutral/secondary"
      style={[styles.row, { padding: spacing('x3') }]}
    >
      <Picture width={55} height={55} />
      <View style={styles.texts}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s" color="text/active/secondary">
          {description}
        </Text>
      </View>
      <Icon icon={ArrowRightOutline} />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
