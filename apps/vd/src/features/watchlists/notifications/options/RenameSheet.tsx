import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { trendwellServiceOf } from '@vd/domain/watchlists/TrendwellService';
import type { Watchlist } from '@vd/domain/watchlists/Watchlist';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { BottomShelf } from '@vd/kit/BottomShelf';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NameField } from '../../lists/NameField';
import { watchlistNotificationServiceOf } from '../../stores/WatchlistNotificationsService';
import { validateWatchlistName } from '../../summary/validateWatchlistName';

interface FormProps {
  onClose: () => void;
  watchlist: Watchlist;
}

/** Begins with the present name each time the sheet opens. */
const RenameForm = observer(({ onClose, watchlist }: FormProps) => {
  const store = useStore();
  const service = watchlistNotificationServiceOf(store);
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const [name, setName] = useState(watchlist.watchlistName);
  const [error, setError] = useState<string>();

  const save = async () => {
    const isTaken = trendwellServiceOf(store).isNameTaken(name, watchlist.watchlistId);
    const mistake = validateWatchlistName(name, formatMessage, isTaken);
    if (mistake) return setError(mistake);
    if (await service.editWatchlistName(name)) onClose();
    else tellFailure(undefined, 'generic.error.msg');
  };

  return (
    <>
      <NameField
        name={name}
        error={error}
        onChangeText={(text) => {
          setName(text);
          setError(undefined);
        }}
      />
      <BottomShelf
        id="rename-watchlist"
        primaryLabel={formatMessage({ id: 'common.save' })}
        isPrimaryLoading={service.changeInfo.loading}
        onPressPrimary={save}
        style={styles.shelf}
      />
    </>
  );
});

interface Props extends FormProps {
  isVisible: boolean;
}

/** Gives a watchlist another name. */
export const RenameSheet = ({ isVisible, ...form }: Props) => (
  <BottomModalView
    isVisible={isVisible}
    title={useLocalize().formatMessage({ id: 'trendwell.rename' })}
    onClosePress={form.onClose}
    onDismiss={form.onClose}
    onBackButtonPress={form.onClose}
  >
    <RenameForm {...form} />
  </BottomModalView>
);

const styles = StyleSheet.create({ shelf: { margin: -16, marginTop: 16 } });
