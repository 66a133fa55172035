import { links } from '@platform/links';
import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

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
