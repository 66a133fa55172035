import { Icons } from '@vd/shell/constants/Icons';
import { UI } from '@vd/shell/links';
import { EmptyWidget } from '../EmptyWidget';
import type { WidgetProps } from '../WidgetProps';

type Data = Record<'title' | 'subTitle' | 'ctaTitle' | 'cta', string>;

/** Leads an agent without a package to one. */
export const SubscriptionEmpty = ({ id, data = {} }: WidgetProps<Data>) => (
  <EmptyWidget
    id={id}
    look="subscriptionEmptyStyle"
    icon={Icons.Bank}
    title={data.title}
    subTitle={data.subTitle}
    button={{ title: data.ctaTitle, onPress: () => UI.openCTA(data.cta ?? '', data.title) }}
  />
);
