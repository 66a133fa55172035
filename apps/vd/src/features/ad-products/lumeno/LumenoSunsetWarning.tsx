import { lumenoLearnMoreUrl, zipponAlertLearnMoreUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { WEB_VIEW } from '@vd/base/navigation/routes';
import { renderBracketParsedText } from '@vd/base/utilities/text/renderBracketParsedText';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import {
  getIsLumenoSunsentWarningAvailable,
  getLumenoSunsetPhase,
} from '@vd/domain/listing/ad-products/lumenoSunset';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { WarningBulk } from '@vd/kit/WarningBulk';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

interface Props {
  listing: ManagedListing;
  product: AdProduct;
}

const id = 'goodbye-lumeno';

/** Tells an agent who has come to book Lumeno, or has it, that it goes. */
export const LumenoSunsetWarning = observer(({ listing, product }: Props) => {
  const { features } = useStore();
  const { lumenoWarning: styles } = useAdProductStyles();
  const { formatMessage, locale } = useLocalize();
  if (!getIsLumenoSunsentWarningAvailable(features.data, listing, product)) return null;

  const { isActive, isAuto } = product;
  const isLast = getLumenoSunsetPhase(features.data) === 2;
  const text = (key: string) => formatMessage({ id: key });

  const learnMore = () => {
    const [title, uri] =
      isLast || (isActive && !isAuto)
        ? ['ad_product.lumeno_zippon_warning_header_title', zipponAlertLearnMoreUrl(locale)]
        : ['goodbye_lumeno.web_header_title', lumenoLearnMoreUrl(locale)];
    NavigationService.navigate(WEB_VIEW, {
      headerTitle: text(title),
      uri,
      useDefaultUserAgent: true,
    });
  };
  const parse = (bold: object, link: RegExp) => [
    { pattern: /<b>.*<\/b>/gi, renderText: renderBracketParsedText, style: bold },
    { pattern: link, style: styles.link, onPress: learnMore },
  ];

  if (!isActive) {
    return (
      <View style={styles.box} {...injectViewId(`${id}-not-valid-product-warning`)}>
        <IconDeskora
          id={`${id}-not-valid-product-icon`}
          name={IconDeskora.icons.WarningOutlined}
          style={styles.icon}
        />
        <Text
          id={`${id}-not-valid-product-title`}
          type={Text.types.BodyRegular3}
          isParsedText
          parsedTextProps={{ parse: parse(styles.bold, /Learn more/g) }}
          style={styles.text}
        >
          {text('ad_product.lumeno_discontinued_title')}
        </Text>
      </View>
    );
  }

  const running = isAuto
    ? 'ad_product.auto_lumeno_discontinued_description'
    : 'ad_product.lumeno_discontinued_description';
  const description = isLast
    ? [
        'ad_product.lumeno_discontinued_phase_2_description_1',
        'ad_product.lumeno_discontinued_phase_2_description_2',
      ]
    : [running];
  return (
    <View {...injectViewId(`${id}-valid-product-wrapper`)}>
      <WarningBulk
        id={`${id}-valid-product`}
        title={text('ad_product.active_lumeno_discontinued_title')}
        description={description.map(text)}
        descriptionParsedTextProps={{ parse: parse(styles.link, /Learn more\./g) }}
      />
    </View>
  );
});
LumenoSunsetWarning.displayName = 'LumenoSunsetWarning';
