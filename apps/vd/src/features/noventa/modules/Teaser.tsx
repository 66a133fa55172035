import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { TEASER } from '../content/TEASER';
import { NvsSegmentActions, useNVSSegment } from '../content/useNVSSegment';
import { shopPaths, useOpenLinkWithToken } from '../content/useOpenLinkWithToken';
import { PicturedCard } from './PicturedCard';

/** Invites an agent without a package to choose one. */
export function Teaser() {
  const { spacing } = useTessel();
  const send = useNVSSegment();
  const openLinkWithToken = useOpenLinkWithToken();
  const { title, description, thumbnailUrl, linkText } = TEASER;
  return (
    <View style={{ marginTop: spacing('x8'), marginHorizontal: spacing('x4') }}>
      <PicturedCard picture={thumbnailUrl} title={title} description={description}>
        <Button
          type="link"
          onPress={() => {
            send(NvsSegmentActions.HeadToPackageSelection);
            openLinkWithToken(shopPaths.packages);
          }}
        >
          <Button.Text>{linkText}</Button.Text>
        </Button>
      </PicturedCard>
    </View>
  );
}
