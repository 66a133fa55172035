import { links } from '@platform/links';
import { Icons } from '@vd/base/constants/Icons';
import { contactAccountManagerUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Tells agents who have bought all that they can, and who sells them more. */
export const PurchaseWarning = observer(() => {
  const { locale } = useStore().appState;
  const { purchaseWarning } = useTheme();
  const { formatMessage } = useLocalize();
  const contact = () => {
    const address = contactAccountManagerUrl(locale);
    if (address) links.open(address);
  };
  return (
    <View style={purchaseWarning.container}>
      <IconDeskora
        name={Icons.WarningOutlined}
        style={[purchaseWarning.icon, { color: Colors.goldDark }]}
      />
      <Text style={purchaseWarning.text}>
        <Text type="bodyBold3">{formatMessage({ id: 'purchase-limit-title' })}</Text>
        {formatMessage({ id: 'purchase-limit-description' })}
        <Text role="link" type="bodyBold3" style={purchaseWarning.link} onPress={contact}>
          {formatMessage({ id: 'purchase-limit-contact' })}
        </Text>
      </Text>
    </View>
  );
});
