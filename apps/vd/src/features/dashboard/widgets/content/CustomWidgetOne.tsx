import { links } from '@platform/links';
import { Image } from '@vd/kit/image';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { WidgetProps } from '../WidgetProps';
import { DismissButton } from './DismissButton';

type Data = Record<'thumbnail' | 'caption', string>;

/** A picture with a caption, which leads out of the app. */
export function CustomWidgetOne({ layoutId, id, cta = '', data = {} }: WidgetProps<Data>) {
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
      <DismissButton layoutId={layoutId} />
    </View>
  );
}
