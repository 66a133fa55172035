import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { Editor } from '../../kit/edit-screen/Editor';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { EditType } from './EditType';
import { DescribeYourselfForm } from './editor/DescribeYourselfForm';
import { LanguagesForm } from './editor/LanguagesForm';
import { SocialLinksForm } from './editor/SocialLinksForm';
import { aboutChangesAtom } from './state/aboutChangesAtom';
import { descriptionAtom, languagesAtom } from './state/draftAtoms';
import { setAboutDetailsActionAtom } from './state/savingAtoms';
import { hasValidationErrorsAtom } from './state/socialLinkAtoms';

const titles = {
  [EditType.AllInfo]: 'edit_about_title',
  [EditType.Description]: 'describe_yourself',
  [EditType.Language]: 'languages',
  [EditType.SocialLinks]: 'social_links',
};

/** Edits what the profile says of the agent: all of it, or the one part that the agent came for. */
export function EditAboutDetails() {
  const { editType = EditType.AllInfo } =
    useRoute<RouteProp<{ about?: { editType?: EditType } }>>().params ?? {};
  const { spacing } = useTessel();
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const save = useSetAtom(setAboutDetailsActionAtom);
  const [description, setDescription] = useAtom(descriptionAtom);
  const [languages, setLanguages] = useAtom(languagesAtom);
  const { payload, hasChanges } = useAtomValue(aboutChangesAtom);
  const hasErrors = useAtomValue(hasValidationErrorsAtom);
  const hasSocialLinks = !!useAtomValue(agentProfileAtom)?.socialProfile;
  const shows = (part: EditType) => editType === EditType.AllInfo || editType === part;

  return (
    <Editor
      title={translate(titles[editType])}
      save={() => save(payload)}
      isSaveDisabled={!hasChanges || hasErrors}
    >
      <View style={{ gap: spacing('x6') }}>
        {shows(EditType.Description) && (
          <DescribeYourselfForm initialValue={description} onValueChange={setDescription} />
        )}
        {shows(EditType.Language) && (
          <LanguagesForm
            languages={languages}
            deleteLanguage={(id) => setLanguages(languages.filter((it) => it.id !== id))}
            onAddLanguage={() => navigation.navigate(Screen.EditLanguages)}
          />
        )}
        {shows(EditType.SocialLinks) && hasSocialLinks && <SocialLinksForm />}
      </View>
    </Editor>
  );
}
