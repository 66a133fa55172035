import { Icons } from '@vd/base/constants/Icons';
import { InlineAlerts } from '@vd/kit/InlineAlerts';
import { LoadingContent } from '@vd/kit/LoadingContent';

export const Short = () => <InlineAlerts icon={Icons.WarningOutlined} detail="You are offline" />;
export const Long = () => (
  <InlineAlerts
    icon={Icons.WarningOutlined}
    detail="The postal code of this listing belongs to another building"
    sub="Call customer care to have it changed."
    parsedTextProps={{ parse: [{ pattern: /customer care/, style: { color: 'red' } }] }}
  />
);
export const Loading = () => <LoadingContent title="Fetching your listings" />;
