import { Text } from '@tessel/text';
import { getTesselIcon } from '../../kit/getTesselIcon';
import { IconLabelList } from '../../kit/multi-select/IconLabelList';
import { PageSection } from '../../kit/PageSection';
import { useProfileNavigation } from '../../useProfileNavigation';

interface Props {
  title: string;
  entries: { code?: string; name?: string }[];
  /** What there is to say as long as nothing is chosen. */
  emptyText: string;
  /** The name of its screen. */
  editor: string;
  testID: string;
}

/** What the agent has chosen from a catalogue, with the way to choose anew. */
export function ChosenEntries({ title, entries, emptyText, editor, testID }: Props) {
  const navigation = useProfileNavigation();
  const items = entries.flatMap(({ code, name }) =>
    name ? [{ label: name, icon: getTesselIcon(code) }] : [],
  );
  return (
    <PageSection
      title={title}
      testID={testID}
      editBtnProps={{
        isEmpty: items.length === 0,
        onPress: () => navigation.navigate(editor),
        testID: `${testID}-edit-button`,
      }}
    >
      {items.length > 0 ? (
        <IconLabelList items={items} />
      ) : (
        <Text typography="body/s" color="text/active/secondary">
          {emptyText}
        </Text>
      )}
    </PageSection>
  );
}
