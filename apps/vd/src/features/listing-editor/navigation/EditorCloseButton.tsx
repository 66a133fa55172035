import { BackButton } from '@vd/kit/headers';
import { Icons } from '@vd/shell/constants/Icons';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { useConfirmDismiss } from '../hooks';
import { editListingOf } from '../stores/editListingOf';

export function EditorCloseButton() {
  const { summaryScreen } = editListingOf(useStore());
  const { dismiss } = useConfirmDismiss();
  return (
    <BackButton
      id="edit-listing-close-btn"
      icon={Icons.Close}
      iconStyle={useTheme().mainHeader.closeButton}
      onPress={() => {
        summaryScreen.handleEnablePostOnOrl(false);
        dismiss();
      }}
    />
  );
}
