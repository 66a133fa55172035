import { Button } from '@tessel/button';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { emptyPage, type PlacesAtom, retryPlacesAtom } from '../state/placeLists';
import { useLocationTexts } from './useLocationTexts';

/** Why a list of places offers none; `missing` is the key of what has to be chosen first. */
export function usePlacesNotice(listAtom: PlacesAtom, missing?: string | false) {
  const t = useLocationTexts();
  const result = useAtomValue(listAtom);
  const retry = useSetAtom(retryPlacesAtom);

  if (missing)
    return (
      <Notice>
        <Text typography="body/s">{t(missing)}</Text>
      </Notice>
    );
  if (result?.status === 'failure') {
    return (
      <Notice>
        <Text typography="body/s">{t('location_places_failed')}</Text>
        <Button small type="secondary" onPress={retry}>
          <Button.Text>{t('location_try_again')}</Button.Text>
        </Button>
      </Notice>
    );
  }
  const isLoading = !result || result === emptyPage;
  return isLoading ? (
    <Notice>
      <Spinner />
    </Notice>
  ) : undefined;
}

function Notice({ children }: { children: ReactNode }) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.notice, { gap: spacing('x3'), padding: spacing('x4') }]}>{children}</View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center' } });
