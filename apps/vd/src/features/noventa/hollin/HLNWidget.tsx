import { Button } from '@tessel/button';
import { OpenInNewWindowOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { shopPaths, useOpenLinkWithToken } from '../content/useOpenLinkWithToken';
import { HLNWidgetTabsContent } from './HLNWidgetTabsContent';
import type { HlnWidgetData } from './HlnWidgetData';

/** The types of homes, with the keys of their names. */
const tabs = [
  ['CONDO', 'noventa.condo'],
  ['LANDED', 'noventa.landed'],
  ['HDB', 'noventa.HDB'],
] as const;

interface Props {
  hlnWidgetData: HlnWidgetData;
  isSelfServeDisabled: boolean;
}

/** The homes whose owners gained most. */
export function HLNWidget({ hlnWidgetData, isSelfServeDisabled }: Props) {
  const { isSubscribed, rankings } = hlnWidgetData;
  const [type, setType] = useState<string>(tabs[0][0]);
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const ranking = rankings.find(({ propertyType }) => propertyType === type);
  return (
    <Surface backgroundColor="fill/neutral/secondary">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 8, padding: spacing('x4') }}
      >
        {tabs.map(([propertyType, name]) => (
          <Button
            key={propertyType}
            small
            type={propertyType === type ? 'dark' : 'light'}
            aria-selected={propertyType === type}
            hitSlop={4}
            onPress={() => setType(propertyType)}
          >
            <Button.Text>{formatMessage({ id: name })}</Button.Text>
          </Button>
        ))}
      </ScrollView>
      {ranking && <HLNWidgetTabsContent {...ranking} type={type} isSubscribed={isSubscribed} />}
      <HLNWidgetButtons isSubscribed={isSubscribed} isSelfServeDisabled={isSelfServeDisabled} />
    </Surface>
  );
}

interface HLNWidgetButtonsProps {
  isSubscribed: boolean;
  isSelfServeDisabled: boolean;
}

/** Leads to the whole ranking, or to where it is sold. */
function HLNWidgetButtons({ isSubscribed, isSelfServeDisabled }: HLNWidgetButtonsProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const openLinkWithToken = useOpenLinkWithToken();
  return (
    <Surface
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ padding: spacing('x4') }}
    >
      {isSubscribed && (
        <Button
          small
          type="secondary"
          hitSlop={4}
          onPress={() => openLinkWithToken('/noventa/sg/canvasser')}
        >
          <Button.Text>{formatMessage({ id: 'noventa.see_full_rank_list' })}</Button.Text>
          <Button.Icon>
            <OpenInNewWindowOutline />
          </Button.Icon>
        </Button>
      )}
      {!isSubscribed && !isSelfServeDisabled && (
        <Button small hitSlop={4} onPress={() => openLinkWithToken(shopPaths.canvasser)}>
          <Button.Text>{formatMessage({ id: 'noventa.subscribe_now' })}</Button.Text>
        </Button>
      )}
    </Surface>
  );
}
