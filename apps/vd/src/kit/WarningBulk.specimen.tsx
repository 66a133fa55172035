import { Icons } from '@vd/base/constants/Icons';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { WarningBulk } from '@vd/kit/WarningBulk';

export const Filled = () => (
  <WarningBulk
    title="Lumeno says goodbye"
    description={'From <b>1 March</b> Lumeno can no longer be bought.'}
    descriptionParsedTextProps={{ parse: [boldMarkup(DefaultTheme.text.bodyBold3)] }}
    tip={{ text: 'Learn more', icon: Icons.Tip, onPress: () => {} }}
  />
);
export const Outlined = () => (
  <WarningBulk
    outlined
    title="Not enough credits"
    description={['You need 120 credits to repost these listings.', 'You have 80 credits left.']}
    tip={{ text: 'Select fewer listings' }}
  />
);
