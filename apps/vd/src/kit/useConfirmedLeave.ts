import { useLeaveGuard } from '@core/questions';
import { useNavigation } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useEffect, useState } from 'react';

/**
 * Asks before the screen is left with changes that nobody has saved. Returns how to leave it once they
 * are.
 */
export function useConfirmedLeave(hasChanges: boolean) {
  const navigation = useNavigation();
  const { formatMessage } = useLocalize();
  const [isSaved, setSaved] = useState(false);
  useLeaveGuard(hasChanges && !isSaved, {
    text: formatMessage({ id: 'edit_listing.lost_your_changes' }),
    answer: formatMessage({ id: 'common.confirm' }),
  });
  // Not before the question is off.
  useEffect(() => {
    if (isSaved) navigation.goBack();
  }, [isSaved, navigation]);
  return () => setSaved(true);
}
