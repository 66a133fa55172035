import { copyText } from '@platform/clipboard';
import { links } from '@platform/links';
import { Icon } from '@tessel/icon';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline, CopyOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalToast } from '@vd/base/overlays/overlays';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SUBSCRITION_UNLOCK_EVENTS } from './events';
import type { ContactCard } from './getContactInfo';

const id = 'pack-upgrade-screen-contact-info';

/** How long the sheet says that something was copied, in milliseconds. */
const toastTime = 5000;

interface Props extends ContactCard {
  isVisible: boolean;
  onClosePress?: () => void;
  onBackButtonPress?: () => void;
  onDismiss?: () => void;
  tracking?: { product?: string; feature?: string; contact?: string };
}

/** How an agent reaches whoever can change the package. */
export const AccountManagerInfoModal = observer(
  ({
    isVisible,
    onClosePress,
    onBackButtonPress,
    onDismiss,
    headerTitle,
    description,
    contactInfo,
    toastText,
    tracking = {},
  }: Props) => {
    const { auth, profile } = useStore();
    const { spacing } = useTessel();
    const { width } = useWindowDimensions();
    const { formatMessage } = useLocalize();
    const { packUpgradeAnalytics } = useAnalytics();
    const toast = useGlobalToast();

    const context = {
      agent_id: auth.data?.user.agentId,
      package_type: profile.profileData.webUser?.accountRule?.code,
      product: tracking.product,
      feature: tracking.feature,
      contact_type: tracking.contact,
    };
    const landing = JSON.stringify(context);
    useEffect(() => {
      if (!isVisible) return;
      packUpgradeAnalytics.sendAnalytics(SUBSCRITION_UNLOCK_EVENTS.CONTACT_PAGE_LANDING, {
        eventPayLoad: landing,
      });
    }, [isVisible, landing, packUpgradeAnalytics]);

    const sendClick = (cta_type: string) =>
      packUpgradeAnalytics.sendAnalytics(SUBSCRITION_UNLOCK_EVENTS.CTA_CLICK, {
        eventPayLoad: JSON.stringify({ ...context, cta_type }),
      });

    const [isCopied, setCopied] = useState(false);
    useEffect(() => {
      if (!isCopied) return;
      const hide = setTimeout(() => setCopied(false), toastTime);
      return () => {
        clearTimeout(hide);
        toast.close();
      };
    }, [isCopied, toast]);

    const confirmCopy = () => {
      if (isCopied) return; // it still says so
      setCopied(true);
      toast.show({
        message: toastText,
        icon: (
          <Icon
            icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline}
            color="icon/active/tertiary"
          />
        ),
        // Above the sheet, whose height depends on the methods.
        style: {
          width: 192,
          left: width / 2 - 106,
          bottom: contactInfo.contactMethods.length === 2 ? 340 : 300,
        },
      });
    };

    return (
      <BottomModalView
        id={`${id}-modal`}
        title={headerTitle}
        isVisible={isVisible}
        onBackButtonPress={onBackButtonPress}
        onDismiss={() => {
          setCopied(false);
          onDismiss?.();
        }}
        onClosePress={() => {
          setCopied(false);
          onClosePress?.();
        }}
      >
        <View style={{ gap: spacing('x4') }}>
          <Text typography="body/s">{description}</Text>
          <Surface
            borderWidth={1}
            borderRadius="medium"
            style={{ padding: spacing('x4'), gap: spacing('x3') }}
          >
            <Text typography="label/m" {...injectViewId(`${id}-title`)}>
              {contactInfo.title}
            </Text>
            <Text typography="caption/xs" {...injectViewId(`${id}-description`)}>
              {contactInfo.description}
            </Text>
            {contactInfo.contactMethods.map(({ id: method, label, icon, href }) => (
              <View
                key={method}
                style={[styles.method, { gap: spacing('x2') }]}
                {...injectViewId(`${id}-method-container`)}
              >
                <Icon icon={icon} />
                <Text
                  role="link"
                  typography="label/xs"
                  color="text/active/secondary"
                  underline
                  style={styles.label}
                  onPress={() => {
                    sendClick(`click_${method}`);
                    if (href) links.open(href);
                  }}
                >
                  {label}
                </Text>
                <Surface.Pressable
                  aria-label={`${formatMessage({ id: 'common.copy' })} ${label}`}
                  hitSlop={16}
                  onPress={async () => {
                    sendClick(`copy_${method}`);
                    if (await copyText(label)) confirmCopy();
                  }}
                  {...injectViewId(`${id}-method-copy-button`)}
                >
                  <Icon icon={CopyOutline} width={16} height={16} />
                </Surface.Pressable>
              </View>
            ))}
          </Surface>
        </View>
      </BottomModalView>
    );
  },
);

const styles = StyleSheet.create({
  method: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
