import { Config } from '@core/env';
import { WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE } from '@vd/shell/constants/contacts';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { FAILURE_GROUP_DESCRIPTIONS_MAP, FAILURE_GROUP_TITLES_MAP } from './failureGroups';
import { ListingsGroup } from './ListingsGroup';
import type { RepostEntry } from './RepostEntry';
import { ResultPage } from './ResultPage';

interface Props {
  successListings: readonly RepostEntry[];
  /** By the service's reason. */
  failedListings: Partial<Record<string, RepostEntry[]>>;
  onBackToListingButtonPress: () => void;
}

/** Some listings, or all, have not been reposted. Says why. */
export function RepostPartialSuccess({
  successListings,
  failedListings,
  onBackToListingButtonPress,
}: Props) {
  const { formatMessage } = useLocalize();
  const phone = WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE[Config.COUNTRY].replace(/[()]/g, '');

  // Numbers as keys come in rising order.
  return (
    <ResultPage onBackToListingButtonPress={onBackToListingButtonPress}>
      {Object.entries(failedListings).map(([code, listings = []]) => {
        const title = FAILURE_GROUP_TITLES_MAP[code];
        const description = FAILURE_GROUP_DESCRIPTIONS_MAP[code];
        const amount = listings.length;
        return (
          <ListingsGroup
            key={code}
            listings={listings}
            title={
              title && formatMessage({ id: localeSingularOrMultiple(title, amount) }, { amount })
            }
            description={description && formatMessage({ id: description }, { phone })}
          />
        );
      })}
      {successListings.length > 0 && <ListingsGroup isSuccess listings={successListings} />}
    </ResultPage>
  );
}
