import { Icons } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { BackButton } from '@vd/kit/headers/BackButton';
import { useConfirmDismiss } from '../hooks/useConfirmDismiss';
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
