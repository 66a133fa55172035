import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { Image } from '@vd/kit/Image';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';
import { DismissButton } from './DismissButton';
import { openInApp } from './openInApp';

type Data = Record<'thumbnail' | 'description', string>;

/** News with a small picture, which opens in the app. */
export function CustomWidgetTwo({ layoutName, id, title, cta, data = {} }: WidgetProps<Data>) {
  const { customWidgetTwo } = useTheme();
  return (
    <View style={customWidgetTwo.container} {...injectViewId(id)}>
      <Touchable
        id={id && `${id}.cta`}
        style={customWidgetTwo.row}
        onPress={() => openInApp(cta, title, customWidgetTwo.closeIcon)}
      >
        <Image source={data.thumbnail} alt={title} style={customWidgetTwo.image} />
        <View style={customWidgetTwo.column}>
          {!!title && <Text type={Text.types.BodyBold2}>{title}</Text>}
          {!!data.description && <Text type={Text.types.BodyRegular3}>{data.description}</Text>}
        </View>
      </Touchable>
      <DismissButton layoutName={layoutName} />
    </View>
  );
}
