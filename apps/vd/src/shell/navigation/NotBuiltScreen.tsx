import { useNavigation } from '@react-navigation/native';
import { ScreenMessage } from './ScreenMessage';

/** Stands in the place of a feature that is still to come. */
export function NotBuiltScreen() {
  const navigation = useNavigation();
  return (
    <ScreenMessage
      title="navigation.not_built.title"
      description="navigation.not_built.description"
      action="common.back"
      onAction={navigation.goBack}
    />
  );
}
