import { Icons } from '@vd/shell/constants/Icons';
import type { WidgetProps } from '../WidgetProps';
import { WidgetSection } from '../WidgetSection';
import type { TableProps } from './ItemTableBody';
import { Table } from './Table';

/** How many buyers look for homes of a kind, and how many such homes are offered. */
export const Insight = ({ id, title, data }: WidgetProps<TableProps>) => (
  <WidgetSection id={id} icon={Icons.Insights} title={title}>
    <Table {...data} />
  </WidgetSection>
);
