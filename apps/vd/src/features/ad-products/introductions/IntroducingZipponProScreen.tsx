import { Button } from '@vd/kit/button';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { LIST, MAIN } from '@vd/shell/constants/routes';
import { useLocalize } from '@vd/shell/locale';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAdProductStyles } from '../styles';
import { ProductIntroduction } from './ProductIntroduction';

/** Introduces Zippon Pro to an agent whom a campaign has led here, and leads on to the listings. */
export function IntroducingZipponProScreen({ navigation }: Pick<OptionsContext, 'navigation'>) {
  const { validProduct: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <ProductIntroduction productType={ProductTypes.ZipponPro} />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button
          id="introducing-zippon-pro-cta"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'zippon-pro.choose_listing' }) }}
          onPress={() => navigation.popTo(MAIN, { screen: LIST })}
        />
      </View>
    </View>
  );
}
