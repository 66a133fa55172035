import { Icons } from '@vd/shell/constants/Icons';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { WidgetProps } from '../WidgetProps';
import { WidgetSection } from '../WidgetSection';
import { SubscriptionItem, type SubscriptionItemProps } from './SubscriptionItem';

type Data = Record<string, SubscriptionItemProps | null>;

/** The agent's package and credits. */
export const Subscription = ({ id, title, data = {} }: WidgetProps<Data>) => (
  <WidgetSection id={id} icon={Icons.Bank} title={title}>
    <View style={useTheme().subscriptionStyle.items}>
      {Object.entries(data).map(
        ([name, item]) => item && <SubscriptionItem key={name} {...item} id={id} />,
      )}
    </View>
  </WidgetSection>
);
