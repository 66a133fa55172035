import { useTessel } from '@tessel/theme';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseCard } from '../../../kit/card';

interface Props extends Omit<ComponentProps<typeof BaseCard>, 'children' | 'imageAlt'> {
  title: string;
  link?: string;
  description?: string;
}

export function PostCard({ title, link, description, ...card }: Props) {
  const { spacing } = useTessel();
  return (
    <BaseCard {...card} imageAlt={`${title} image`}>
      <BaseCard.Body>
        <BaseCard.Title numberOfLines={2} testID="post-title">
          {title}
        </BaseCard.Title>
        <View testID="post-content" style={styles.content}>
          {link ? <BaseCard.Description testID="post-link">{link}</BaseCard.Description> : null}
          {description ? (
            <BaseCard.Description
              numberOfLines={1}
              testID="post-description"
              style={{ marginTop: spacing('x1') }}
            >
              {description}
            </BaseCard.Description>
          ) : null}
        </View>
      </BaseCard.Body>
    </BaseCard>
  );
}

const styles = StyleSheet.create({ content: { maxWidth: '100%' } });
