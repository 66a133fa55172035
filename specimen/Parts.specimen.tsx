import { NoticeBar } from '@core/notices/NoticeHost';
import { Badge, BadgeCount } from '@tessel/badge';
import { Button, RoundButton } from '@tessel/button';
import { Chip } from '@tessel/chip';
import { Header } from '@tessel/header';
import { CrossedLargeCloseOutline, EditPencilWriteOutline } from '@tessel/icons';
import { Modal } from '@tessel/modal';
import { Checkbox, RadioGroup, SingleChips, Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { Tip } from '@tessel/tip';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ACoin } from '../apps/vd/src/kit/artwork/coins/ACoin';

const act = () => undefined;
const words = {
  cancel: 'Cancel',
  confirm: 'Confirm',
  view: 'View',
  disabled: 'Disabled',
  busy: 'Busy',
  filters: '2 filters',
  agents: 'Agents',
  hot: 'Hot',
  newbie: 'Newbie',
  mostRecent: 'Most recent',
  sqft: 'sqft',
  status: 'Status',
};

const Group = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <>
    <Text typography="caption/xs" color="text/active/secondary">
      {name}
    </Text>
    {children}
  </>
);
const Row = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

/** One of each part, as the screens of both brands have them. */
export const OneOfEach = () => (
  <View style={styles.column}>
    <Header title="Title of the page" onLeave={act}>
      <Text typography="label/m">Save</Text>
    </Header>
    <Group name="Buttons: one filled on a page">
      <Row>
        <Button type="secondary" style={styles.half}>
          <Button.Text>{words.cancel}</Button.Text>
        </Button>
        <Button style={styles.half}>
          <Button.Text>{words.confirm}</Button.Text>
        </Button>
      </Row>
      <Row>
        <Button small type="secondary">
          <Button.Text>{words.view}</Button.Text>
        </Button>
        <Button small disabled>
          <Button.Text>{words.disabled}</Button.Text>
        </Button>
        <Button small type="secondary" loading>
          <Button.Text>{words.busy}</Button.Text>
        </Button>
        <RoundButton small aria-label="Edit">
          <EditPencilWriteOutline />
        </RoundButton>
        <RoundButton small aria-label="Close">
          <CrossedLargeCloseOutline />
        </RoundButton>
      </Row>
    </Group>
    <Group name="Filters, and choices in a form">
      <Row>
        <Chip active>
          <Chip.Text>{words.filters}</Chip.Text>
        </Chip>
        <Chip>
          <Chip.Text>{words.agents}</Chip.Text>
        </Chip>
        <SingleChips value="Rent" onSelectionChange={act}>
          {['Rent', 'Sale'].map((value) => (
            <SingleChips.View key={value} value={value}>
              <SingleChips.View.Label>{value}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </Row>
      <Row>
        <Checkbox checked />
        <Checkbox />
        <Switch checked />
        <Switch />
      </Row>
      <RadioGroup value="all">
        <RadioGroup.Radio value="all">
          <RadioGroup.Radio.Label>{words.mostRecent}</RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      </RadioGroup>
    </Group>
    <Group name="Fields">
      <Row>
        <TextField style={styles.half}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input defaultValue="1,408" />
            <TextField.InputLayout.Text>{words.sqft}</TextField.InputLayout.Text>
          </TextField.InputLayout>
        </TextField>
        <TextField error style={styles.half}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input placeholder="Price" />
          </TextField.InputLayout>
        </TextField>
      </Row>
    </Group>
    <Group name="Signs">
      <Row>
        <Badge color="red" type="secondary">
          <Badge.Text>{words.hot}</Badge.Text>
        </Badge>
        <Badge color="green" type="secondary">
          <Badge.Text>{words.newbie}</Badge.Text>
        </Badge>
        <BadgeCount count={57} />
        <ACoin />
        <Text typography="label/m">120</Text>
      </Row>
    </Group>
    <Group name="Messages: done, failed">
      <NoticeBar notice={{ text: 'Saved', stays: true }} />
      <NoticeBar
        notice={{ text: 'Not saved. Check your connection.', isFailure: true, retry: act }}
      />
    </Group>
    <Group name="Tip">
      <Tip
        pointer="up"
        pointerStyle={styles.pointer}
        text="See how often this listing was seen."
        onClose={act}
        style={styles.tip}
      />
    </Group>
    <Group name="Sheet and dialog: the same card, from below">
      <Modal useModal={false}>
        <Modal.Header>
          <Modal.Header.Title>{words.status}</Modal.Header.Title>
          <Modal.Header.Button onPress={act} />
        </Modal.Header>
        <Modal.Body>
          <Text typography="body/s">Your listing will no longer be shown on the portal.</Text>
        </Modal.Body>
      </Modal>
    </Group>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  half: { flex: 1 },
  tip: { width: 288 },
  pointer: { alignSelf: 'flex-start', marginLeft: 24 },
});
