import { Image } from '@vd/kit/image';
import { injectViewId } from '@vd/kit/test-ids';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { WidgetProps } from '../WidgetProps';
import { DismissButton } from './DismissButton';
import { openInApp } from './openInApp';

/** A picture that leads to a page in the app. */
export function ImageBannerWidgetTypeOne({
  layoutId,
  id,
  title,
  cta,
  data,
}: WidgetProps<{ url: string }>) {
  const { imageBanner, customWidgetTwo } = useTheme();
  if (!data?.url) return null;
  return (
    <View style={imageBanner.container} {...injectViewId(id)}>
      <Touchable
        id={id && `${id}.cta`}
        onPress={() => openInApp(cta, title, customWidgetTwo.closeIcon)}
      >
        <Image source={data.url} alt={title} contentFit="contain" style={imageBanner.image} />
      </Touchable>
      <DismissButton layoutId={layoutId} />
    </View>
  );
}
