import { aboutChangesAtom } from '@feature/agent-profile/state/about/aboutChangesAtom';
import { descriptionAtom, languagesAtom } from '@feature/agent-profile/state/about/draftAtoms';
import { EditType } from '@feature/agent-profile/state/about/EditType';
import { type NetworkKey, networks } from '@feature/agent-profile/state/about/networks';
import { setAboutDetailsActionAtom } from '@feature/agent-profile/state/about/savingAtoms';
import {
  hasValidationErrorsAtom,
  socialLinksAtom,
  socialLinksErrorsReadAtom,
  updateSocialLinkFieldAtom,
} from '@feature/agent-profile/state/about/socialLinkAtoms';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CrossedSmallDeleteRemoveOutline, PlusAddSmallOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckedTextField } from '../../kit/CheckedTextField';
import { Editor } from '../../kit/edit-screen/Editor';
import { isValidSocialLinkUrl, withScheme } from '../../links';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';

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
  const save = useSetAtom(setAboutDetailsActionAtom);
  const { payload, hasChanges } = useAtomValue(aboutChangesAtom);
  const hasErrors = useAtomValue(hasValidationErrorsAtom);
  const hasSocialLinks = !!useAtomValue(agentProfileAtom)?.socialProfile;
  const shows = (part: EditType) => editType === EditType.AllInfo || editType === part;

  return (
    <Editor
      title={translate(titles[editType])}
      save={() => save(payload)}
      draft={payload}
      isSaveDisabled={!hasChanges || hasErrors}
    >
      <View style={{ gap: spacing('x6') }}>
        {shows(EditType.Description) && <DescribeYourselfForm />}
        {shows(EditType.Language) && <LanguagesForm />}
        {shows(EditType.SocialLinks) && hasSocialLinks && <SocialLinksForm />}
      </View>
    </Editor>
  );
}

const maxLength = 8000;

// Each form is drawn anew for its own letters alone.

/** What the agent says of themselves. */
const DescribeYourselfForm = memo(() => {
  const translate = useAgentsTranslation();
  const [text, setText] = useAtom(descriptionAtom);
  return (
    <TextField maxLength={maxLength} currentLength={text.length}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{translate('describe_yourself')}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          multiline
          numberOfLines={3}
          returnKeyType="done"
          value={text}
          placeholder={translate('describe_yourself_placeholder')}
          testID="description-input"
          onChangeText={setText}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText style={styles.help}>
          {translate('describe_yourself_help')}
        </TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
});

const styles = StyleSheet.create({ help: { flex: 1 } });

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    form: { gap: spacing('x3') },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2') },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x1'),
      paddingVertical: spacing('x2', 1),
      paddingHorizontal: spacing('x3', 1),
    },
    start: { alignSelf: 'flex-start' },
  }),
);

/** The languages that the agent speaks. */
const LanguagesForm = memo(() => {
  const navigation = useProfileNavigation();
  const [languages, setLanguages] = useAtom(languagesAtom);
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const translate = useAgentsTranslation();
  const { remove } = useLabels();
  return (
    <View style={styles.form}>
      <Text typography="label/s">{translate('languages')}</Text>
      {languages.length > 0 && (
        <View style={styles.chips}>
          {languages.map(({ id, name }) => (
            <Surface
              key={id}
              borderWidth={1}
              borderRadius={tessel.chipsBorderRadius()}
              style={styles.chip}
            >
              <Text typography="body/xs">{name}</Text>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`${remove}: ${name}`}
                hitSlop={10}
                onPress={() => setLanguages(languages.filter((it) => it.id !== id))}
              >
                <Icon icon={CrossedSmallDeleteRemoveOutline} width={16} height={16} />
              </Pressable>
            </Surface>
          ))}
        </View>
      )}
      <Button
        type="secondary"
        testID="add-language-button"
        onPress={() => navigation.navigate(Screen.EditLanguages)}
        style={styles.start}
      >
        <Button.Icon>
          <PlusAddSmallOutline />
        </Button.Icon>
        <Button.Text>{translate('add')}</Button.Text>
      </Button>
    </View>
  );
});

function SocialLinkField({ network }: { network: (typeof networks)[number] }) {
  const { key: platform, label, icon } = network;
  const translate = useAgentsTranslation();
  const value = useAtomValue(socialLinksAtom)[platform];
  const error = useAtomValue(socialLinksErrorsReadAtom)[platform];
  const change = useSetAtom(updateSocialLinkFieldAtom);
  // Nobody is told of an error in a link that is still being typed.
  const [wasLeft, setLeft] = useState(false);
  const shownError = wasLeft && value ? error : '';
  return (
    <CheckedTextField
      isLink
      title={label}
      icon={icon}
      error={shownError}
      value={value}
      onChangeText={(text) => {
        const link = text.trim(); // a pasted one may bring a blank, which nobody sees
        const error = validateSocialLink(platform, withScheme(link), translate);
        change({ platform, value: link, error });
      }}
      onBlur={() => setLeft(true)}
      placeholder="https://"
      testID={`${platform}-input`}
    />
  );
}

/** Where else the agent can be found. */
const SocialLinksForm = memo(() => (
  <View style={{ gap: useTessel().spacing('x6') }}>
    {networks.map((network) => (
      <SocialLinkField key={network.key} network={network} />
    ))}
  </View>
));

type Translate = ReturnType<typeof useAgentsTranslation>;

/** What is wrong with a typed link; nothing gives an empty text. */
function validateSocialLink(platform: NetworkKey, value: string, translate: Translate) {
  if (value === '' || isValidSocialLinkUrl(value, platform)) return '';
  const social = networks.find(({ key }) => key === platform)?.label;
  return translate('invalid_social_link_url', { social });
}
