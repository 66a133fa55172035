import { links } from '@platform/links';
import { Button } from '@vd/kit/button';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { WidgetProps } from '../WidgetProps';

/** Reminds the agent of a payment that is not finished. */
export function PendingPayment({ id, data = {} }: WidgetProps<Record<'message' | 'cta', string>>) {
  const { pendingPayment } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={pendingPayment.container} {...injectViewId(id)}>
      <Text type={Text.types.BodyRegular2} style={pendingPayment.message}>
        {data.message}
      </Text>
      <Button
        id={id && `${id}.cta`}
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        title={{ name: formatMessage({ id: 'common.view' }) }}
        iconRight={{ name: Icons.ChevronRight }}
        onPress={() => links.open(data.cta ?? '')}
      />
    </View>
  );
}
