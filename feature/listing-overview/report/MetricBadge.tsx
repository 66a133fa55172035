import { Text } from '@tessel/text';

interface Props {
  label: string;
  value?: number | null;
}

/** One number of a listing. */
export const MetricBadge = ({ label, value }: Props) => (
  <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
    {`${label}: `}
    <Text typography="caption/s">{value?.toLocaleString() ?? '—'}</Text>
  </Text>
);
