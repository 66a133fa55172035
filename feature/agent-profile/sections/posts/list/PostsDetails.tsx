import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { useCallback, useState } from 'react';
import { PageSection } from '../../../kit/PageSection';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { NewPostSheet } from './NewPostSheet';
import { PostCardList } from './PostCardList';
import { isPostsLockedAtom, postsAtom } from './postsAtoms';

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
