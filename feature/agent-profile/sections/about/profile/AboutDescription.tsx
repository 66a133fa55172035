import { Button } from '@tessel/button';
import { PlusAddSmallOutline } from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { ExpandableButton } from '../../../kit/read-more/ExpandableButton';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { aboutDetailsAtom } from '../aboutDetailsAtom';
import { EditType } from '../EditType';

interface Props {
  navigateToEditDetailsScreen: (editType: EditType) => void;
}

/** What the agent says of themselves. */
export function AboutDescription({ navigateToEditDetailsScreen }: Props) {
  const translate = useAgentsTranslation();
  const { aboutYou, firstName } = useAtomValue(aboutDetailsAtom);

  if (aboutYou) {
    return (
      <View testID="about-bio">
        <ExpandableButton
          text={aboutYou.trim()}
          title={translate('about_details_section_title', { firstName })}
        />
      </View>
    );
  }
  return (
    <Button type="secondary" onPress={() => navigateToEditDetailsScreen(EditType.Description)}>
      <Button.Icon>
        <PlusAddSmallOutline />
      </Button.Icon>
      <Button.Text>{translate('post_description_title')}</Button.Text>
    </Button>
  );
}
