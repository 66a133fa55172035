import { Config } from '@core/env';
import { Tones } from '@orl/base/theme/Tones';
import { IntroTooltipModal } from '@orl/kit/IntroTooltipModal';
import { Icon } from '@orl/kit/icon/Icon';
import { Touchable } from '@orl/kit/Touchable';
import { links } from '@platform/links';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBubblePlace } from '../../useBubblePlace';

interface Props {
  title: string;
  description: string;
  /** Tells more. */
  page: string;
}

function ConversionInfoIcon({ title, description, page }: Props) {
  const [isVisible, setVisible] = useState(false);
  const { anchor, measure, place } = useBubblePlace();
  const hide = () => setVisible(false);

  return (
    <View ref={anchor} collapsable={false}>
      <Touchable
        aria-label={`About: ${title}`}
        hitSlop={14}
        onPress={() => measure(() => setVisible(true))}
      >
        <Icon iconName="Information" style={styles.icon} />
      </Touchable>
      <IntroTooltipModal
        isVisible={isVisible}
        setVisibility={setVisible}
        title={title}
        description={description}
        actionTitle="View More"
        handleActionPress={() => {
          links.open(page);
          hide();
        }}
        handleDismissAction={hide}
        {...place}
      />
    </View>
  );
}

export const CreditConversionInfoIcon = () => (
  <ConversionInfoIcon
    title="Credit conversion on 1/4/2026"
    description="Your Featured Credits & Listing Credits balances has been converted to Ad Credits. This section itemized out the conversion details for your reference."
    page={`${Config.ORIGINS['orlenta-web']}/help-centre/navigation-guide/`}
  />
);

export const TotavoCreditConversionInfoIcon = () => (
  <ConversionInfoIcon
    title="Totavo Credit Conversion"
    description="This section provides an overview of your transition from Ad Credits to Totavo Credits. For a full breakdown of the changes, please click the detailed conversion summary below."
    page={`${Config.ORIGINS['help-web']}/help-centre/welcome-to-deskora/tools-to-help-you-win/all-about-totavo-credits/`}
  />
);

const styles = StyleSheet.create({ icon: { fontSize: 16, color: Tones.ink } });
