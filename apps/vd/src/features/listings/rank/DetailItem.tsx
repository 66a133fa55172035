import type { IconName } from '@vd/base/constants/Icons';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { ReducedPrice } from '@vd/kit/ReducedPrice';
import { Text } from '@vd/kit/text/Text';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

interface DetailItemProps {
  automationId?: string;
  title: string;
  value?: string;
  /** What it costs without a discount, which shows only beside a lower charge. */
  strikedValue?: number;
  expectedCredit?: number;
  subvalue?: string;
  icon?: IconName | ComponentType<SvgProps>;
  /** The value is in Crest credits. */
  isCrest?: boolean;
  showBottomLine?: boolean;
}

const size = { width: 16, height: 16 };

/** A fact about what an action costs. */
export function DetailItem({
  automationId,
  title,
  value,
  strikedValue = 0,
  expectedCredit = 0,
  subvalue,
  icon,
  isCrest,
  showBottomLine,
}: DetailItemProps) {
  const { rankDetail: styles, detailItem } = useAdProductStyles();
  const Picture = isCrest ? CrestCreditIcon : icon;
  return (
    <View
      style={[styles.container, showBottomLine && styles.underlined]}
      {...injectViewId(automationId)}
    >
      <View style={styles.icon}>
        {icon &&
          Picture &&
          (typeof Picture === 'string' ? (
            <IconDeskora name={Picture} style={detailItem.liteIcon} />
          ) : (
            <Picture {...size} />
          ))}
      </View>
      <Text type={Text.types.BodyRegular2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.values}>
        <ReducedPrice
          type={Text.types.BodyBold2}
          price={value}
          before={expectedCredit > 0 && strikedValue > expectedCredit && strikedValue}
        />
        {!!subvalue && <Text type={Text.types.Caption}>{subvalue}</Text>}
      </View>
    </View>
  );
}
