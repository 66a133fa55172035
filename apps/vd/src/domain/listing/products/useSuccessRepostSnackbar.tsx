import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalSnackbar } from '@vd/base/overlays/overlays';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { validations } from '@vd/base/utilities/validation/validations';
import { Text } from '@vd/kit/text/Text';

interface Repost {
  charge: number;
  listingTitle: string;
}

/** Says that a listing is at the top again. In Thailand one that costs nothing is only extended. */
export function useSuccessRepostSnackbar() {
  const snackbar = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  const { snackbar: look, text } = useTheme();
  const done = {
    pattern: validations.regexListingActions,
    style: { fontFamily: text.bodyBold2.fontFamily },
  };
  return {
    show({ charge, listingTitle }: Repost) {
      const isExtended = Config.COUNTRY === Countries.Th && charge === 0;
      const id = isExtended ? 'ad_product.extend_successfully' : 'ad_product.repost_successfully';
      snackbar.show({
        message: () => (
          <Text
            type={Text.types.Caption}
            isParsedText
            parsedTextProps={{ parse: [done] }}
            style={look.message}
          >
            {formatMessage({ id }, { listingTitle })}
          </Text>
        ),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }),
      });
    },
  };
}
