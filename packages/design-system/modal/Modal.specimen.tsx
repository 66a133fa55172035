import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Modal, type ModalProps } from './Modal';

const texts = {
  title: 'Delete this listing?',
  body: 'Its photos, leads and insights go with it. This cannot be undone.',
  close: 'Delete',
};

const Content = ({ onClose, body = texts.body }: { onClose?: () => void; body?: string }) => (
  <>
    <Modal.Header>
      <Modal.Header.Title>{texts.title}</Modal.Header.Title>
      <Modal.Header.Button onPress={onClose} />
    </Modal.Header>
    <Modal.Body style={{ gap: 16 }}>
      <ScrollView>
        <Text typography="body/s">{body}</Text>
      </ScrollView>
      <Button onPress={onClose}>
        <Button.Text>{texts.close}</Button.Text>
      </Button>
    </Modal.Body>
  </>
);

function Dialog({ name, body, ...modal }: ModalProps & { name: string; body?: string }) {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button type="secondary" onPress={() => setVisible(true)}>
        <Button.Text>{name}</Button.Text>
      </Button>
      <Modal isVisible={isVisible} onDismiss={close} {...modal}>
        <Content onClose={close} body={body} />
      </Modal>
    </>
  );
}

export const InPlace = () => (
  <Modal useModal={false}>
    <Content />
  </Modal>
);
export const Bottom = () => <Dialog name="Open below" />;
export const Center = () => <Dialog name="Open in the centre" position="center" />;
export const Top = () => <Dialog name="Open above" position="top" />;
export const WithoutMask = () => <Dialog name="Open without mask" hasMask={false} />;
export const TooLong = () => <Dialog name="Open a long one" body={texts.body.repeat(40)} />;
