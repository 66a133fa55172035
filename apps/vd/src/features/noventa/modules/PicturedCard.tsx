import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ImageProps } from '@vd/kit/Image';
import { Image } from '@vd/kit/Image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from './Card';

interface Props extends PropsWithChildren {
  picture: ImageProps['source'];
  title: string;
  description: string;
}

/** A card that shows what it offers. */
export function PicturedCard({ picture, title, description, children }: Props) {
  const { spacing } = useTessel();
  return (
    <Card style={styles.card}>
      <Image source={picture} style={styles.picture} />
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {description}
        </Text>
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 16 / 9 },
});
