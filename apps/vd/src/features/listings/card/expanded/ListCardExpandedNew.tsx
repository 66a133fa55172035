import { TesselTabs } from '@vd/kit/tessel-tabs';
import { useLocalize } from '@vd/shell/locale';
import { type ReactNode, useState } from 'react';
import type { CardContext } from '../CardContext';
import { DetailsView } from './DetailsView';
import { PerformanceView } from './PerformanceView';

interface ListCardExpandedNewProps {
  card: CardContext;
  promoteBlock?: ReactNode;
}

/** The paid products of a listing beside how it does. */
export function ListCardExpandedNew({ card, promoteBlock }: ListCardExpandedNewProps) {
  const { formatMessage } = useLocalize();
  const [tab, setTab] = useState(0);
  return (
    <>
      <TesselTabs
        id="listing-card-tabs"
        items={[
          { text: formatMessage({ id: 'listings.details' }) },
          { text: formatMessage({ id: 'listings.performance' }) },
        ]}
        selectedIndex={tab}
        onTabChange={setTab}
      />
      {tab === 0 ? (
        <DetailsView card={card} promoteBlock={promoteBlock} />
      ) : (
        <PerformanceView card={card} />
      )}
    </>
  );
}
