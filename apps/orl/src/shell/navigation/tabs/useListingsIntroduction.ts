import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StringifyAsyncStorage } from '../../application';
import { useUser } from '../../providers';

const { listingsV3RedDot } = StringifyAsyncStorage.KEY;

/** Points the tab of the listings out to agents who have it in its new form, until they open it. */
export function useListingsIntroduction() {
  const isNew = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const isTabBarShown = useIsFocused();
  const [isDotDue, setDotDue] = useState(false);
  const [isTooltipDue, setTooltipDue] = useState(true);

  useEffect(() => {
    StringifyAsyncStorage.getItem(listingsV3RedDot).then(
      (stored) => setDotDue(stored !== false),
      () => {},
    );
  }, []);

  const closeTooltip = () => setTooltipDue(false);
  return {
    showRedDot: isNew && isDotDue,
    showTooltip: isNew && isTooltipDue && isTabBarShown,
    closeTooltip,
    finish() {
      closeTooltip();
      setDotDue(false);
      StringifyAsyncStorage.setItem(listingsV3RedDot, false).catch(() => {});
    },
  };
}
