import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CardRow } from '../../../kit/card/CardRow';
import { getDomain } from '../../../links/getDomain';
import { DefaultPost } from './DefaultPost';
import { PostCard } from './PostCard';
import type { PostListItem } from './postsAtoms';

interface Props {
  data: PostListItem[];
  onPress?: (postId: string) => void;
}

const Placeholder = () => <DefaultPost style={styles.placeholder} />;

export const PostCardList = memo(({ data, onPress }: Props) => (
  <CardRow
    data={data}
    testID="post-card-list"
    renderItem={({ item: { id, title, description, image, link } }) => (
      <PostCard
        title={title}
        description={description}
        image={image}
        link={getDomain(link ?? '')}
        FallbackImage={Placeholder}
        onPress={() => onPress?.(id ?? '')}
        testID={`post-card-${id}`}
        style={styles.card}
      />
    )}
  />
));
PostCardList.displayName = 'PostCardList';

const styles = StyleSheet.create({
  card: { minHeight: 260 },
  placeholder: { height: '100%', aspectRatio: undefined },
});
