import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { Colors } from '@vd/base/theme/Colors';
import { useStore } from '@vd/domain/useStore';
import type { LibraryFloorPlan } from '../stores/EditedListing';
import { editListingOf } from '../stores/editListingOf';

/** Takes a floor plan of the project off the listing, once the agent has confirmed it. */
export function useDeleteFloorPlan() {
  const editor = editListingOf(useStore());
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  return (floorPlan: Pick<LibraryFloorPlan, 'id'>) =>
    alertDialog.show({
      title: formatMessage({ id: 'edit_listings.delete_modal_title' }),
      description: formatMessage({ id: 'edit_listings.delete_modal_description' }),
      buttons: [
        {
          text: formatMessage({ id: 'common.cancel' }),
          textStyle: { color: Colors.mineShaft },
        },
        {
          text: formatMessage({ id: 'common.confirm_delete' }),
          onPress: () => editor.deleteFloorplanLibraryPhoto(floorPlan, tellFailure),
        },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
}
