import { useLeaveGuard } from '@core/questions';
import { links } from '@platform/links';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { injectViewId } from '@vd/kit/injectViewId';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { Moderation } from '../Moderation';
import { DocumentItem } from '../upload/DocumentItem';
import { UploadBlock } from '../upload/UploadBlock';
import { useDocuments } from '../upload/useDocuments';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';
import { DocumentGuidelines } from './DocumentGuidelines';
import { VLLink } from './VLLink';
import { VLWrapper } from './VLWrapper';

type SheetName = 'guidelines' | 'declaration' | 'success';

interface Props {
  listingId: number;
  onClose: () => void;
}

/** Takes the documents, and files the application once the agent has declared that they are true. */
export function VLVerificationScreen({ listingId, onClose }: Props) {
  const store = useStore();
  const { appState, listings } = store;
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const { documents, add, remove, open, keep } = useDocuments(listingId);
  const [sheet, setSheet] = useState<SheetName>();
  // It takes its documents along.
  const [isFiled, setFiled] = useState(false);
  useLeaveGuard(documents.length > 0 && !isFiled);
  const text = (id: string) => formatMessage({ id: `vl.${id}` });
  /** Another one may have opened while it was closing. */
  const close = (name: SheetName) => () =>
    setSheet((current) => (current === name ? undefined : current));

  const submit = async () => {
    // The declaration can still be pressed while it slides away.
    if (appState.isLoading || sheet !== 'declaration') return;
    setSheet(undefined);
    setFiled(true);
    const release = keep();
    const settlement = await Moderation.createApplication(listingId, store, release);
    if (!settlement) return;
    if (settlement.outcome === 'done') {
      setSheet('success');
      void listings.fetchListing({ isUpdate: true });
    } else {
      setFiled(false);
      tellFailure(undefined, settlement.reason ?? 'common.msg.error');
    }
  };

  const isReady =
    documents.some(({ status }) => status === 'valid') &&
    documents.every(({ status }) => status !== 'uploading');
  return (
    <>
      <VLWrapper
        id={VL_AUTOMATION_IDS.MODAL_CONTENT_VERIFICATION}
        actions={[
          {
            testId: VL_AUTOMATION_IDS.SUBMIT_BUTTON,
            label: text('verification.submit'),
            disabled: !isReady,
            onPress: () => setSheet('declaration'),
          },
        ]}
      >
        <Text typography="label/l" role="heading">
          {text('verification.title')}
        </Text>
        <VLLink
          id={VL_AUTOMATION_IDS.DOCUMENT_GUIDELINES_BUTTON}
          label={text('guidelines.title')}
          onPress={() => setSheet('guidelines')}
        />
        <UploadBlock onFileUpload={add} />
        {documents.map((document) => (
          <DocumentItem
            key={document.id}
            document={document}
            onDelete={() => remove(document)}
            onDownload={() => open(document)}
          />
        ))}
      </VLWrapper>
      <VLSheet
        id={VL_AUTOMATION_IDS.INFO_MODAL_DOCUMENTS_UPLOAD_GUIDELINES}
        title={text('guidelines.title')}
        isVisible={sheet === 'guidelines'}
        onClose={close('guidelines')}
        action={{
          testId: VL_AUTOMATION_IDS.GET_CEA_TEMPLATES_BUTTON,
          label: text('guidelines.templates'),
          onPress: () => links.open(text('guidelines.templates_link')),
        }}
      >
        <DocumentGuidelines />
      </VLSheet>
      <VLSheet
        id={VL_AUTOMATION_IDS.INFO_MODAL_DECLARATION_CONTENT}
        title={text('declaration.title')}
        isVisible={sheet === 'declaration'}
        onClose={close('declaration')}
        action={{
          testId: VL_AUTOMATION_IDS.CONFIRM_DECLARATION_BUTTON,
          label: text('declaration.confirm'),
          onPress: submit,
        }}
      >
        <Text typography="body/s">{text('declaration.description')}</Text>
        <VLLink
          id={VL_AUTOMATION_IDS.PRIVACY_POLICY_LINK}
          label={text('declaration.privacy')}
          onPress={() => links.open(text('declaration.privacy_link'))}
        />
      </VLSheet>
      <VLSheet
        id={VL_AUTOMATION_IDS.INFO_MODAL_SUCCESSFUL_SUBMISSION_STATE}
        title={text('success.title')}
        isVisible={sheet === 'success'}
        onClose={close('success')}
        onClosed={onClose}
        action={{
          testId: VL_AUTOMATION_IDS.SUCCESS_MODAL_CLOSE_BUTTON,
          label: text('success.close'),
          onPress: close('success'),
        }}
      >
        <Text typography="body/s">{text('success.description')}</Text>
      </VLSheet>
    </>
  );
}

interface VLSheetProps extends PropsWithChildren {
  id: string;
  title: string;
  isVisible: boolean;
  /** The owner is to hide it. */
  onClose: () => void;
  /** It is gone, however it was closed. */
  onClosed?: () => void;
  action?: { testId: string; label: string; onPress: () => void };
}

/** A text over the page, with one thing to do about it at most. */
function VLSheet({ id, title, isVisible, onClose, onClosed, action, children }: VLSheetProps) {
  const { spacing } = useTessel();
  return (
    <BottomModalView
      title={title}
      isVisible={isVisible}
      onClosePress={onClose}
      onDismiss={() => {
        onClose();
        onClosed?.();
      }}
    >
      <View {...injectViewId(id)} style={{ gap: spacing('x4') }}>
        {children}
        {action && (
          <Button {...injectViewId(action.testId)} onPress={action.onPress}>
            <Button.Text>{action.label}</Button.Text>
          </Button>
        )}
      </View>
    </BottomModalView>
  );
}
