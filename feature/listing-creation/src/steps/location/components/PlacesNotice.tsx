import { Button } from '@tessel/button';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type Atom, atom, useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { emptyPage, type PlacesAtom, retryPlacesAtom } from '../state/placeLists';

interface Props {
  listAtom: PlacesAtom;
  /** What has to be chosen first, and the key of the text that says so. */
  parentAtom?: Atom<unknown>;
  missingText?: string;
}

const knownAtom = atom(true);

/** Says below a list of places why it offers none. */
export function PlacesNotice({ listAtom, parentAtom = knownAtom, missingText = '' }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const result = useAtomValue(listAtom);
  const hasParent = Boolean(useAtomValue(parentAtom));
  const retry = useSetAtom(retryPlacesAtom);
  const hasFailed = result?.status === 'failure';
  const isLoading = !result || result === emptyPage;
  if (hasParent && !hasFailed && !isLoading) return null;

  return (
    <View style={[styles.notice, { gap: spacing('x3'), padding: spacing('x4') }]}>
      {!hasParent && <Text typography="body/s">{t(missingText)}</Text>}
      {hasParent && isLoading && <Spinner />}
      {hasParent && hasFailed && (
        <>
          <Text typography="body/s">{t('location_places_failed')}</Text>
          <Button small type="secondary" onPress={retry}>
            <Button.Text>{t('location_try_again')}</Button.Text>
          </Button>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center' } });
