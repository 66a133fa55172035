import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { Image } from '@vd/kit/Image';
import { injectViewId } from '@vd/kit/injectViewId';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';
import { DismissButton } from './DismissButton';
import { openInApp } from './openInApp';

/** A picture that leads to a page in the app. */
export function ImageBannerWidgetTypeOne({
  layoutName,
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
      <DismissButton layoutName={layoutName} />
    </View>
  );
}
