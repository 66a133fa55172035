import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import type { RecommendedModule } from '../content/RECOMMENDED_MODULES';
import { PicturedCard } from './PicturedCard';
import { RecommendedModulesPriceTag } from './RecommendedModulesPriceTag';
import { Section } from './Section';

interface Props {
  recommendedModules: readonly RecommendedModule[];
  onSubscribeMore: () => void;
}

/** Some modules that the agent does not have yet. */
export function RecommendedModules({ recommendedModules, onSubscribeMore }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Section title={formatMessage({ id: 'noventa.recommended' })}>
      <View style={{ gap: spacing('x4'), marginHorizontal: spacing('x4') }}>
        {recommendedModules.map(({ id, title, description, thumbnailUrl, value }) => (
          <PicturedCard key={id} picture={thumbnailUrl} title={title} description={description}>
            <RecommendedModulesPriceTag value={value} />
          </PicturedCard>
        ))}
        <Button type="secondary" onPress={onSubscribeMore}>
          <Button.Text>{formatMessage({ id: 'noventa.pick_modules' })}</Button.Text>
        </Button>
      </View>
    </Section>
  );
}
