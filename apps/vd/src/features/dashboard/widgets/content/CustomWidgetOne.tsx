import { links } from '@platform/links';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { Image } from '@vd/kit/Image';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';
import { DismissButton } from './DismissButton';

type Data = Record<'thumbnail' | 'caption', string>;

/** A picture with a caption, which leads out of the app. */
export function CustomWidgetOne({ layoutName, id, cta = '', data = {} }: WidgetProps<Data>) {
  const { customWidgetOne } = useTheme();
  return (
    <View style={customWidgetOne.container} {...injectViewId(id)}>
      <Touchable id={id && `${id}.cta`} onPress={() => links.open(cta)}>
        <Image source={data.thumbnail} alt={data.caption} style={customWidgetOne.image} />
        {!!data.caption && (
          <Text type={Text.types.BodyRegular2} style={customWidgetOne.caption}>
            {data.caption}
          </Text>
        )}
      </Touchable>
      <DismissButton layoutName={layoutName} />
    </View>
  );
}
