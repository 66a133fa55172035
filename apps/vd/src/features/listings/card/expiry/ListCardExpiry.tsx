import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import type { ProductType } from '@vd/shell/constants/productCodes';
import { View } from 'react-native';
import { useCardStyles } from '../styles';

export interface ListCardExpiryProps {
  /** The prefix of the ids. */
  id: string;
  productType: ProductType;
  icon?: IconName;
  iconStyle: 'rounded' | 'normal';
  description: string;
  /** It is time for the next one. */
  isHighlighted?: boolean;
}

/** Says how long ago a product ended. */
export function ListCardExpiry({
  id,
  productType,
  icon = IconDeskora.icons.SocialCast,
  iconStyle,
  description,
  isHighlighted,
}: ListCardExpiryProps) {
  const { expiryRow } = useCardStyles();
  const part = (name: string) => `${id}-expanded-${productType}-${name}`;
  const isRounded = iconStyle === 'rounded';
  return (
    <View style={expiryRow.container} {...injectViewId(part('container'))}>
      <View style={[expiryRow.iconHolder, isRounded && expiryRow.roundedIconHolder]}>
        <IconDeskora
          id={part('icon')}
          name={icon}
          style={isRounded ? expiryRow.roundedIcon : expiryRow.icon}
        />
      </View>
      <Text
        id={part('text')}
        type={Text.types.BodyRegular2}
        style={isHighlighted ? expiryRow.highlightedText : expiryRow.text}
      >
        {description}
      </Text>
    </View>
  );
}
