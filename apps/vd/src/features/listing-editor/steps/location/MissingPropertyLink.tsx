import { Config } from '@core/env';
import { DeeplinkLine, DeeplinkWhatsapp } from '@platform/external-apps';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE } from '@vd/shell/constants/contacts';
import { useLocalize } from '@vd/shell/locale';
import { useStepStyles } from '../useStepStyles';

/** How technical assistance is reached. In Singapore agents describe the place themselves. */
const contacts = {
  sg: undefined,
  my: (message: string) =>
    DeeplinkWhatsapp.link({ phone: WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE.my, message }),
  th: () => DeeplinkLine.link({ lineId: Config.TECHNICAL_ASSISTANCE_LINE }),
};

/** Leads an agent to help whose property cannot be found. */
export function MissingPropertyLink() {
  const { tips } = useStepStyles();
  const { formatMessage } = useLocalize();
  const contact = contacts[Config.COUNTRY];
  return (
    <Touchable
      id="missing-project-cta"
      accessibilityRole="link"
      activeOpacity={0.6}
      onPress={() => void contact?.(formatMessage({ id: 'edit_listings.tips.whatsapp_message' }))}
      style={tips.link}
    >
      <Text id="missing-property-link" type={Text.types.Button} style={tips.linkTitle}>
        {formatMessage({ id: 'edit_listings.tips.missing_project_link' })}
      </Text>
      <IconDeskora name={IconDeskora.icons.ArrowRight} style={tips.linkIcon} />
    </Touchable>
  );
}
