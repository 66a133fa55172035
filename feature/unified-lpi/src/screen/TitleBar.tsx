import { ResultNavHeader } from '@core/result-ui';
import { Surface } from '@tessel/surface';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Names the listing, and leads back to where the insights were opened. */
export const TitleBar = ({ title }: { title?: string }) => (
  <Surface
    backgroundColor="fill/neutral/secondary"
    borderColor="border/active/secondary"
    borderBottomWidth={1}
    style={{ paddingTop: useSafeAreaInsets().top }}
  >
    <ResultNavHeader title={title} />
  </Surface>
);
