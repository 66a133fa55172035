import { useTranslate } from '@core/i18n';
import { announce } from '@platform/screen-reader/announce';
import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';
import { useAtom, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import {
  hiddenAlert,
  listingCreationAlertAtom,
  saveListingErrorAtom,
} from './listingCreationAlertAtom';

/** Shows the wizard's message at the bottom of a step, for four seconds or until it is closed. */
export function ListingCreationAlertHost({ numberOfLines = 3 }: { numberOfLines?: number }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const [{ isVisible, title, description, color = 'red' }, show] =
    useAtom(listingCreationAlertAtom);
  useSaveErrors();

  useEffect(() => {
    if (!isVisible) return;
    announce(title ?? t('missing_required_fields_title'), description);
    const timer = setTimeout(() => show(hiddenAlert), 4000);
    return () => clearTimeout(timer);
  }, [isVisible, show, title, description, t]);

  if (!isVisible) return null;
  return (
    <Alert color={color} style={[styles.alert, { margin: spacing('x4') }]}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title numberOfLines={1}>
          {title ?? t('missing_required_fields_title')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={numberOfLines}>{description}</Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton onPress={() => show(hiddenAlert)} />
    </Alert>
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
