import { Icons } from '@vd/shell/constants/Icons';
import { EmptyWidget } from '../EmptyWidget';
import type { WidgetProps } from '../WidgetProps';

export const InsightEmpty = ({ id, data }: WidgetProps<{ title: string }>) => (
  <EmptyWidget id={id} look="insightEmptyStyle" icon={Icons.Insights} title={data?.title} />
);
