import { Accordion } from '@tessel/accordion';
import { Alert } from '@tessel/alert';
import { Icon } from '@tessel/icon';
import { Target2ZoomOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { defaultLocation, zoom } from '../../../data/places/map';
import { editPermissionsAtom } from '../../../draft/listingAtoms';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { LocationIssueModal } from '../issue/LocationIssueModal';
import { maskedLocationAtom } from '../state/maskedLocation';
import { LocationMap } from './LocationMap';
import { mapContainerUIAtom, mapStatesAtom } from './mapAtoms';

/** How much of a country shows while the place is unknown. */
const COUNTRY_ZOOM = 0.14;

/** Where buyers will find the property, and how to tell that the map is wrong. */
export function MapContainer() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { defaultCountry } = useAtomValue(mapStatesAtom);
  const { latitude, longitude } = useAtomValue(mapContainerUIAtom);
  const mask = useAtomValue(maskedLocationAtom);
  const [isOpen, setOpen] = useState(true);

  const isKnown = latitude && longitude;
  const isMasked = Boolean(mask.isFieldVisible && mask.value);
  const { lat, long } = defaultLocation[defaultCountry];
  return (
    <View style={{ marginBottom: spacing('x6'), gap: spacing('x3') }}>
      <Accordion variant="box-accordion" bold expanded={isOpen}>
        <Accordion.Header onPress={() => setOpen(!isOpen)}>
          <Accordion.Header.Title>{t('location_map_title')}</Accordion.Header.Title>
        </Accordion.Header>
        <Accordion.Panel>
          {isKnown ? (
            <LocationMap
              center={{ latitude, longitude }}
              span={zoom}
              mark={isMasked ? 'circle' : 'pin'}
            />
          ) : (
            <LocationMap center={{ latitude: lat, longitude: long }} span={COUNTRY_ZOOM} />
          )}
          {isKnown && isMasked && <ApproximateBadge />}
        </Accordion.Panel>
      </Accordion>
      <LocationIssue />
    </View>
  );
}

function ApproximateBadge() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor="surface"
      borderRadius="small"
      style={[
        styles.badge,
        {
          gap: spacing('x1'),
          padding: spacing('x2'),
          top: spacing('x6'),
          left: spacing('x6'),
        },
      ]}
    >
      <Icon icon={Target2ZoomOutline} width={16} height={16} />
      <Text typography="body/xxs">{t('location_map_approximate')}</Text>
    </Surface>
  );
}

/** Where the agent reports that a place or its address is wrong. */
function LocationIssue() {
  const t = useStepTexts();
  const [isOpen, setOpen] = useState(false);
  const permissions = useAtomValue(editPermissionsAtom);
  if (permissions?.[ListingEditPermissionsKey.LocationIssueForm] === false) return null;
  return (
    <>
      <Alert color="gray">
        <Alert.Icon />
        <Alert.Layout>
          <Alert.Layout.Title>{t('location_issue_prompt_title')}</Alert.Layout.Title>
          <Alert.Layout.BodyText numberOfLines={0}>
            {t('location_issue_prompt_description')}
          </Alert.Layout.BodyText>
          <Alert.Layout.BodyText
            underline
            accessibilityRole="button"
            testID="test-location-issue-button"
            onPress={() => setOpen(true)}
          >
            {t('location_issue_title')}
          </Alert.Layout.BodyText>
        </Alert.Layout>
      </Alert>
      <LocationIssueModal isVisible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
});
