import { BaseCard } from '@feature/agent-profile/kit/card/BaseCard';
import type { PickedFile } from '@feature/agent-profile/media/buildPostUploadParams';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';
import { ChainLinkOutline, File6DocumentTextOutline, ImagesOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { type ComponentProps, memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardRow } from '../../../kit/card/CardRow';
import { PageSection } from '../../../kit/PageSection';
import { ActionSheet } from '../../../kit/sheet/ActionSheet';
import { getDomain } from '../../../links';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { usePostFile } from '../usePostFile';
import { DefaultPost } from './DefaultPost';
import { isPostsLockedAtom, type PostListItem, postsAtom } from './postsAtoms';

/** The agent's posts, and the way to a new one. */
export function PostsDetails() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const posts = useAtomValue(postsAtom);
  const isLocked = useAtomValue(isPostsLockedAtom);
  const [isChoosing, setChoosing] = useState(false);
  const open = useCallback(
    (postId: string) => navigation.navigate(Screen.Post, { postId }),
    [navigation],
  );

  return (
    <PageSection
      title={translate('posts')}
      testID="posts-details"
      editBtnProps={{
        isEmpty: true,
        isLocked,
        testID: 'add-post',
        onPress: () =>
          isLocked
            ? navigation.navigate(Screen.PackUpgrade, { feature: translate('posts') })
            : setChoosing(true),
      }}
    >
      {posts.length > 0 ? (
        <PostCardList data={posts} onPress={open} />
      ) : (
        <Text typography="body/s" color="text/active/secondary">
          {translate(isLocked ? 'posts_locked' : 'posts_empty')}
        </Text>
      )}
      <NewPostSheet isVisible={isChoosing} onClose={() => setChoosing(false)} />
    </PageSection>
  );
}

interface PostCardListProps {
  data: PostListItem[];
  onPress?: (postId: string) => void;
}

const Placeholder = () => <DefaultPost style={styles.placeholder} />;

const PostCardList = memo(({ data, onPress }: PostCardListProps) => (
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

interface PostCardProps extends Omit<ComponentProps<typeof BaseCard>, 'children' | 'imageAlt'> {
  title: string;
  link?: string;
  description?: string;
}

function PostCard({ title, link, description, ...card }: PostCardProps) {
  const { spacing } = useTessel();
  return (
    <BaseCard {...card} imageAlt={`${title} image`}>
      <BaseCard.Body>
        <BaseCard.Title numberOfLines={2} testID="post-title">
          {title}
        </BaseCard.Title>
        <View testID="post-content" style={postCardStyles.content}>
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

const postCardStyles = StyleSheet.create({ content: { maxWidth: '100%' } });

interface NewPostSheetProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks what a new post is to show, and opens its form with that. */
function NewPostSheet({ isVisible, onClose }: NewPostSheetProps) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const open = (postType: PostType, data?: PickedFile) => {
    onClose();
    navigation.navigate(Screen.CreatePost, { postType, data });
  };
  const { pickPhoto, pickDocument } = usePostFile(open);

  return (
    <ActionSheet
      id="new-post"
      title={translate('new_post')}
      isVisible={isVisible}
      onClosePress={onClose}
      actions={[
        {
          icon: ImagesOutline,
          label: translate('post_type_photo'),
          testID: 'new-photo-post',
          onPress: pickPhoto,
        },
        {
          icon: File6DocumentTextOutline,
          label: translate('post_type_document'),
          testID: 'new-document-post',
          onPress: pickDocument,
        },
        {
          icon: ChainLinkOutline,
          label: translate('post_type_link'),
          testID: 'new-link-post',
          onPress: () => open(PostTypes.Link),
        },
      ]}
    />
  );
}
