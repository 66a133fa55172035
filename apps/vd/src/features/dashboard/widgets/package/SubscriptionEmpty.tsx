import { Icons } from '@vd/base/constants/Icons';
import { openLink } from '@vd/base/navigation/openLink';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { EmptyWidget } from '../EmptyWidget';

type Data = Record<'title' | 'subTitle' | 'ctaTitle' | 'cta', string>;

/** Leads an agent without a package to one. */
export const SubscriptionEmpty = ({ id, data = {} }: WidgetProps<Data>) => (
  <EmptyWidget
    id={id}
    look="subscriptionEmptyStyle"
    icon={Icons.Bank}
    title={data.title}
    subTitle={data.subTitle}
    button={{ title: data.ctaTitle, onPress: () => openLink(data.cta ?? '', data.title) }}
  />
);
