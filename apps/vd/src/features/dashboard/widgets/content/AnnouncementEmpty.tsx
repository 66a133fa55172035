import { Icons } from '@vd/shell/constants/Icons';
import { EmptyWidget } from '../EmptyWidget';
import type { WidgetProps } from '../WidgetProps';

export const AnnouncementEmpty = ({ id, data }: WidgetProps<{ title: string }>) => (
  <EmptyWidget id={id} look="announcementEmptyStyle" icon={Icons.Sms} title={data?.title} />
);
