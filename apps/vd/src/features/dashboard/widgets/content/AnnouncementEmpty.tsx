import { Icons } from '@vd/base/constants/Icons';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { EmptyWidget } from '../EmptyWidget';

export const AnnouncementEmpty = ({ id, data }: WidgetProps<{ title: string }>) => (
  <EmptyWidget id={id} look="announcementEmptyStyle" icon={Icons.Sms} title={data?.title} />
);
