import { Icons } from '@vd/base/constants/Icons';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { useConditionalNavigationToCreateListing } from '@vd/domain/listing/creation/useConditionalNavigationToCreateListing';
import { EmptyWidget } from '../EmptyWidget';

type Data = Record<'title' | 'subTitle' | 'ctaTitle', string>;

/** Leads an agent without listings to the first one. */
export function ListingCountEmpty({ id, data = {} }: WidgetProps<Data>) {
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing();
  return (
    <EmptyWidget
      id={id}
      look="listingCountEmptyStyle"
      icon={Icons.Listings}
      title={data.title}
      subTitle={data.subTitle}
      button={{
        title: data.ctaTitle,
        icon: Icons.OutlinePlus,
        onPress: navigateToCreateListing,
      }}
    />
  );
}
