import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';

/** Asks before the screen is left with changes that nobody has saved. */
export function useConfirmedLeave(hasChanges: boolean) {
  const navigation = useNavigation();
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  usePreventRemove(hasChanges, ({ data }) =>
    alertDialog.show({
      description: formatMessage({ id: 'edit_listing.lost_your_changes' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        {
          text: formatMessage({ id: 'common.confirm' }),
          onPress: () => navigation.dispatch(data.action),
        },
      ],
    }),
  );
}
