import { useBulkEvents } from '@vd/features/listings/list/selection/useBulkEvents';
import { BackButton } from '@vd/kit/headers';
import { Icons } from '@vd/shell/constants/Icons';
import { BULK_ACTION_REPOST } from '@vd/shell/constants/routes';
import { useFocusEffectBackHandler, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { useCollapsibleHeader } from '@vd/shell/overlays/collapsible-header';
import { useTheme } from '@vd/shell/theme';
import { useCallback, useLayoutEffect, useRef } from 'react';
import {
  BULK_ACTION_FAILURE_REPOST,
  BULK_ACTION_PARTIAL_REPOST,
  BULK_ACTION_SUCCESSFUL_REPOST,
} from '../events';
import type { RepostEntry } from './RepostEntry';
import { RepostPartialSuccess } from './RepostPartialSuccess';
import { RepostSuccess } from './RepostSuccess';

interface Outcome {
  successListings?: RepostEntry[];
  successCount?: number;
  /** By the service's reason. */
  failedListings?: Partial<Record<string, RepostEntry[]>>;
  failedCount?: number;
  creditsConsumed?: number;
}

interface Props extends Pick<OptionsContext, 'navigation'> {
  route: { params?: Outcome };
}

const idsOf = (entries: readonly RepostEntry[]) => entries.map(({ id }) => id);

/** Tells how many reposts went, and leads back to the listings. */
export function RepostResultScreen({ navigation, route: { params = {} } }: Props) {
  const { listings } = useStore();
  const { mainHeader } = useTheme();
  const { formatMessage } = useLocalize();
  const collapsibleHeader = useCollapsibleHeader();
  const sendEvent = useBulkEvents();
  const {
    successListings = [],
    successCount = 0,
    failedListings = {},
    failedCount = 0,
    creditsConsumed,
  } = params;

  const sendOutcome = () => {
    const listingIds = idsOf(successListings);
    const failedListingIds = idsOf(Object.values(failedListings).flatMap((group = []) => group));
    if (successCount > 0 && failedCount === 0) {
      sendEvent(BULK_ACTION_SUCCESSFUL_REPOST, { listingIds, creditsConsumed });
    } else if (successCount === 0 && failedCount > 0) {
      sendEvent(BULK_ACTION_FAILURE_REPOST, { listingIds: failedListingIds });
    } else {
      sendEvent(BULK_ACTION_PARTIAL_REPOST, {
        successListingIds: listingIds,
        failedListingIds,
        creditsConsumed,
      });
    }
  };

  /** Also past the screen on which the reposts were ordered, unless the agent has left that one. */
  const close = useCallback(() => {
    const { routes } = navigation.getState();
    navigation.pop(routes.at(-2)?.name === BULK_ACTION_REPOST ? 2 : 1);
    return true;
  }, [navigation]);
  useFocusEffectBackHandler(close);

  const leave = () => {
    sendOutcome();
    collapsibleHeader.animation(1).value = 1;
    collapsibleHeader.setVisible(1, true);
    listings.disableMultiselectMode();
    close();
  };

  const latestLeave = useRef(leave);
  useLayoutEffect(() => {
    latestLeave.current = leave;
  });
  useLayoutEffect(() => {
    const title = failedCount > 0 ? 'listings.reposted_listings' : 'bulk_action.repost_success';
    navigation.setOptions({
      title: formatMessage({ id: title }),
      headerLeft: () => (
        <BackButton
          icon={Icons.Close}
          iconStyle={mainHeader.closeButton}
          onPress={() => latestLeave.current()}
        />
      ),
    });
  }, [navigation, formatMessage, mainHeader, failedCount]);

  if (successCount > 0 && failedCount === 0) {
    return <RepostSuccess listings={successListings} onBackToListingButtonPress={leave} />;
  }
  return failedCount > 0 ? (
    <RepostPartialSuccess
      successListings={successListings}
      failedListings={failedListings}
      onBackToListingButtonPress={leave}
    />
  ) : null;
}
