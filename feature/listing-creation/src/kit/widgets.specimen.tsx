import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BoldParsedText,
  BottomShelf,
  Image,
  listingCreationImages,
  SheetPicker,
  TesselCompactModal,
  TesselCustomModal,
} from './';

const texts = {
  compact: 'Compact modal',
  custom: 'Custom modal',
  bold: 'Add <b>3</b> photos to go on',
  message: 'Three photos are suspended. Buyers will not see them until you replace them.',
};

export const Texts = () => <BoldParsedText typography="body/s">{texts.bold}</BoldParsedText>;

export const Shelves = () => (
  <>
    <BottomShelf primaryLabel="Proceed" secondaryLabel="Cancel" />
    <BottomShelf primaryLabel="Proceed" isPrimaryDisabled />
  </>
);

export const Pictures = () => (
  <View style={styles.pictures}>
    <Image source={listingCreationImages.mapPinHome} style={styles.pin} />
    {(['photoGuideLCV3', 'noData', 'noLeads', 'vdOrlLogo'] as const).map((name) => (
      <Image
        key={name}
        source={listingCreationImages[name]}
        contentFit="contain"
        style={styles.picture}
      />
    ))}
  </View>
);

const tenures = [
  { value: 'F', label: 'Freehold' },
  { value: 'L', label: 'Leasehold' },
];

export const Pickers = () => {
  const [tenure, setTenure] = useState('');
  const picker = { options: tenures, value: tenure, onChange: setTenure, testID: 'test-tenure' };
  return (
    <>
      <SheetPicker
        {...picker}
        title="Tenure"
        subtitle="(optional)"
        placeholder="Select an option"
      />
      <SheetPicker
        {...picker}
        title="Title"
        placeholder="Select an option"
        error="Title required"
      />
      <SheetPicker {...picker} title="Lease" placeholder="Select an option" disabled value="L" />
    </>
  );
};

export function Compact() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button onPress={() => setVisible(true)}>
        <Button.Text>{texts.compact}</Button.Text>
      </Button>
      <TesselCompactModal isVisible={isVisible} headline="Suspended photos" onClose={close}>
        <TesselCompactModal.Body>
          <Text typography="body/s">{texts.message}</Text>
        </TesselCompactModal.Body>
        <TesselCompactModal.Footer
          primaryLabel="Proceed"
          secondaryLabel="Cancel"
          onPressSecondary={close}
        />
      </TesselCompactModal>
    </>
  );
}

export function Custom() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button onPress={() => setVisible(true)}>
        <Button.Text>{texts.custom}</Button.Text>
      </Button>
      <TesselCustomModal visible={isVisible}>
        <TesselCustomModal.Header title="Floor plans" onClose={() => setVisible(false)} />
        <TesselCustomModal.Body>
          <Text typography="body/s">{texts.message}</Text>
        </TesselCustomModal.Body>
        <TesselCustomModal.Footer>
          <Button>
            <Button.Text>{texts.compact}</Button.Text>
          </Button>
        </TesselCustomModal.Footer>
      </TesselCustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { gap: 12 },
  pin: { width: 40, height: 48 },
  picture: { width: '100%', height: 140 },
});
