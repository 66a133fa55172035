import { IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  DeleteRemoveGarbageWasteTrashCanOutline,
  DownloadFileDownOutline,
  ErrorWarningAlertFill,
} from '@tessel/icons';
import { ProgressBar } from '@tessel/progress-bar';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { injectViewId } from '@vd/kit/injectViewId';
import { StyleSheet, View } from 'react-native';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';
import type { VLDocument } from './useDocuments';

interface Props {
  document: VLDocument;
  onDelete: () => void;
  onDownload: () => void;
}

export function DocumentItem({ document, onDelete, onDownload }: Props) {
  const { file, status, progress, message } = document;
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const title = file.name || formatMessage({ id: 'vl.upload.unnamed' });
  if (status === 'uploading') {
    return (
      <View style={{ gap: spacing('x2') }}>
        <Text typography="body/s" numberOfLines={1}>
          {title}
        </Text>
        <ProgressBar percentage={progress} aria-label={title} />
      </View>
    );
  }
  const isValid = status === 'valid';
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Icon
        icon={isValid ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : ErrorWarningAlertFill}
        color={isValid ? 'icon/success/primary' : 'icon/error/primary'}
      />
      <View style={styles.texts}>
        <Text typography="body/s" numberOfLines={1}>
          {title}
        </Text>
        {message && (
          <Text typography="body/xxs" color="text/error/primary">
            {message}
          </Text>
        )}
      </View>
      {isValid && (
        <IconButton
          {...injectViewId(VL_AUTOMATION_IDS.DOWNLOAD_DOCUMENT_BUTTON)}
          aria-label={formatMessage({ id: 'vl.upload.download' }, { name: title })}
          onPress={onDownload}
        >
          <DownloadFileDownOutline />
        </IconButton>
      )}
      <IconButton
        {...injectViewId(VL_AUTOMATION_IDS.DELETE_DOCUMENT_BUTTON)}
        aria-label={formatMessage({ id: 'vl.upload.delete' }, { name: title })}
        onPress={onDelete}
      >
        <DeleteRemoveGarbageWasteTrashCanOutline />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1 },
});
