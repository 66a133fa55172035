import { useConditionalNavigationToCreateListing } from '@vd/features/listings/creation/useConditionalNavigationToCreateListing';
import { Icons } from '@vd/shell/constants/Icons';
import { EmptyWidget } from '../EmptyWidget';
import type { WidgetProps } from '../WidgetProps';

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
