import { Icons } from '@vd/base/constants/Icons';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { EmptyWidget } from '../EmptyWidget';

export const InsightEmpty = ({ id, data }: WidgetProps<{ title: string }>) => (
  <EmptyWidget id={id} look="insightEmptyStyle" icon={Icons.Insights} title={data?.title} />
);
