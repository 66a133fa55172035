import { useTranslate } from '@core/i18n';
import { useNoticesAbove } from '@core/notices';
import { announce } from '@platform/screen-reader/announce';
import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import {
  hiddenAlert,
  listingCreationAlertAtom,
  saveListingErrorAtom,
} from './listingCreationAlertAtom';

/** Shows the wizard's message at the bottom of a step, for four seconds or until it is closed. */
export function ListingCreationAlertHost({ numberOfLines = 3 }: { numberOfLines?: number }) {
  const { isVisible } = useAtomValue(listingCreationAlertAtom);
  useSaveErrors();
  return isVisible && <StepAlert numberOfLines={numberOfLines} />;
}

function StepAlert({ numberOfLines }: { numberOfLines: number }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const [{ title, description, color = 'red' }, show] = useAtom(listingCreationAlertAtom);

  useEffect(() => {
    announce(title ?? t('missing_required_fields_title'), description);
  }, [title, description, t]);
  // Another message does not begin the time anew.
  useEffect(() => {
    const timer = setTimeout(() => show(hiddenAlert), 4000);
    return () => clearTimeout(timer);
  }, [show]);

  return (
    <View {...useNoticesAbove()} style={[styles.alert, { margin: spacing('x4') }]}>
      <Alert color={color}>
        <Alert.Icon />
        <Alert.Layout>
          <Alert.Layout.Title numberOfLines={1}>
            {title ?? t('missing_required_fields_title')}
          </Alert.Layout.Title>
          <Alert.Layout.BodyText numberOfLines={numberOfLines}>{description}</Alert.Layout.BodyText>
        </Alert.Layout>
        <Alert.CloseButton onPress={() => show(hiddenAlert)} />
      </Alert>
    </View>
  );
}

function useSaveErrors() {
  const [error, setError] = useAtom(saveListingErrorAtom);
  const show = useSetAtom(listingCreationAlertAtom);
  useEffect(() => {
    if (!error) return;
    show({ isVisible: true, description: error, color: 'red' });
    setError(null);
  }, [error, setError, show]);
}

const styles = StyleSheet.create({ alert: { position: 'absolute', bottom: 0, left: 0, right: 0 } });
