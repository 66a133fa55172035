import { Text } from '@tessel/text';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { ConfirmationModal } from '@vd/kit/ConfirmationModal';
import { observer } from 'mobx-react-lite';
import { watchlistNotificationServiceOf } from '../../stores/WatchlistNotificationsService';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onDeleted: () => void;
}

/** Asks before a watchlist is deleted for good. */
export const DeleteSheet = observer(({ isVisible, onClose, onDeleted }: Props) => {
  const service = watchlistNotificationServiceOf(useStore());
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();

  const remove = async () => {
    const isGone = await service.deleteWatchlist();
    onClose();
    if (isGone) onDeleted();
    else tellFailure(undefined, 'generic.error.msg');
  };

  return (
    <ConfirmationModal
      id="delete-watchlist"
      isVisible={isVisible}
      title={formatMessage({ id: 'trendwell.delete_watchlist_confirmation_modal_title' })}
      primaryLabel={formatMessage({ id: 'common.yes' })}
      isPrimaryLoading={service.changeInfo.loading}
      onPressPrimary={remove}
      secondaryLabel={formatMessage({ id: 'common.no' })}
      onPressSecondary={onClose}
      onClosePress={onClose}
      onBackButtonPress={onClose}
    >
      <Text typography="body/s">
        {formatMessage({ id: 'trendwell.delete_watchlist_confirmation_modal_desc' })}
      </Text>
    </ConfirmationModal>
  );
});
