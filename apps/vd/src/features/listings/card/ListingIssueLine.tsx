import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { useCardStyles } from './styles';

interface ListingIssueLineProps {
  /** How many there are. */
  count: number;
  isDraft: boolean;
}

/** How much of a listing has to be mended. */
export function ListingIssueLine({ count, isDraft }: ListingIssueLineProps) {
  const { listingCard } = useCardStyles();
  const { formatMessage } = useLocalize();
  const id = localeSingularOrMultiple('listings.issues_to_fix', count);
  return (
    <Text
      id="listing-card-issues-to-fix-text"
      type={Text.types.BodyRegular3}
      numberOfLines={1}
      style={isDraft ? listingCard.draftIssue : listingCard.issue}
    >
      <IconDeskora name={IconDeskora.icons.Warning} /> {formatMessage({ id }, { value: count })}
    </Text>
  );
}
