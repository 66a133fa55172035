import { useLeave } from '@core/navigation';
import { MediaTypes } from '@core/services/media';
import { RedirectionModal } from '@feature/agent-profile/kit/RedirectionModal';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { ChainLinkOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { ConfirmationModal } from '../../../kit/sheet/ConfirmationModal';
import { useSaving } from '../../../kit/useSaving';
import { getDomain } from '../../../links';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { DefaultPost } from '../list/DefaultPost';
import {
  clearDeletePostResultAtom,
  isDeletingPostAtom,
  triggerDeletePostAtom,
} from './deletePostAtoms';
import { PagedPdf } from './PagedPdf';
import { postDetailsAtom } from './postDetailsAtom';

function PostMedium({ mediaUrl, isImage }: { mediaUrl?: string; isImage: boolean }) {
  if (!mediaUrl) return <DefaultPost />;
  if (!isImage) return <PagedPdf uri={mediaUrl} />;
  return <TesselImage src={mediaUrl} aspectRatio="4:3" objectFit="contain" />;
}

function PostLink({ link }: { link: string }) {
  const translate = useAgentsTranslation();
  const [isLeaving, setLeaving] = useState(false);
  return (
    <>
      <Button type="secondary" onPress={() => setLeaving(true)} testID="post-external-link">
        <Button.Icon>
          <ChainLinkOutline />
        </Button.Icon>
        <Button.Text numberOfLines={1}>{getDomain(link)}</Button.Text>
      </Button>
      <RedirectionModal
        title={translate('event_redirection_title')}
        text={translate('event_redirection_description')}
        buttonText={translate('cancel')}
        url={link}
        isVisible={isLeaving}
        onClosePress={() => setLeaving(false)}
      />
    </>
  );
}

/** One post as visitors see it, which the agent can delete. */
export function PostScreen() {
  const { postId } = useRoute<RouteProp<{ post: { postId: string } }>>().params;
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const { spacing } = useTessel();
  const save = useSaving('posts');
  const agentId = useAtomValue(agentIdAtom) ?? '';
  const isDeleting = useAtomValue(isDeletingPostAtom);
  const remove = useSetAtom(triggerDeletePostAtom);
  const clear = useSetAtom(clearDeletePostResultAtom);
  const { title, description, mediaUrl, mediaType, externalLink } = useAtomValue(
    postDetailsAtom(postId),
  );

  const question = useActionConfirm({
    onConfirm: () =>
      save(
        async () => {
          const outcome = await remove({ postId, agentId });
          clear();
          return outcome;
        },
        leave,
        {
          waiting: translate('deleting_post'),
          success: translate('deleted_successfully'),
          failure: translate('delete_post_failure'),
        },
      ),
  });

  return (
    <EditScreenWrapper
      header={{ title: translate('post') }}
      footer={[
        {
          title: translate('delete_post'),
          type: 'secondary',
          disabled: isDeleting,
          testID: 'delete-post',
          onPress: question.show,
        },
      ]}
    >
      <View style={{ gap: spacing('x4') }}>
        <PostMedium mediaUrl={mediaUrl} isImage={mediaType === MediaTypes.Image} />
        <Text role="heading" typography="label/l">
          {title}
        </Text>
        {description ? <Text typography="body/s">{description}</Text> : null}
        {externalLink ? <PostLink link={externalLink} /> : null}
      </View>
      <ConfirmationModal
        isVisible={question.isVisible}
        title={translate('delete_post')}
        description={translate('delete_post_question')}
        confirmButtonText={translate('delete_post_confirm')}
        onClose={question.hide}
        onConfirm={question.confirm}
      />
    </EditScreenWrapper>
  );
}

interface Options {
  onConfirm: () => void;
  onCancel?: () => void;
}

/** The question before an action: whether it shows, and the two answers. */
function useActionConfirm({ onConfirm, onCancel }: Options) {
  const [isVisible, setVisible] = useState(false);
  return {
    isVisible,
    show: () => setVisible(true),
    hide() {
      setVisible(false);
      onCancel?.();
    },
    confirm() {
      setVisible(false);
      onConfirm();
    },
  };
}
