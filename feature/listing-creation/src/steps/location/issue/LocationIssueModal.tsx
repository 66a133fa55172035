/*
 * Shows the modal in which an agent reports wrong map data, and follows the report until it is
 * sent. On mount the form fills the shared issue atoms from the draft; each input then reads and
 * writes its own atom, and hides when its question is not asked. Send runs the check and the
 * request, and its result is kept as a local outcome that drives the toast. When the toast ends, a
 * success closes the modal and a failure leaves the form open with its answers.
 */
import { FormScrollView } from '@platform/form-scroll-view';
import { Alert } from '@tessel/alert';
import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  ErrorWarningAlertFill,
} from '@tessel/icons';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetPicker, TesselCustomModal } from '../../../kit';
import { FieldInput } from '../../../kit/fields/FieldInput';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { Footer } from '../../../kit/frame/Footer';
import { PlacesNotice } from '../components/PlacesNotice';
import {
  issueModalRemarksAtom,
  issueModalStateOptionsAtom,
  issueModalStatesResultAtom,
  locationIssueFormUIAtom,
  submitBuildingRequestAtom,
} from './issueAtoms';
import { issueFieldAtoms, openIssueActionAtom, sendIssueActionAtom } from './issueForm';
import {
  IssueModalCity,
  IssueModalPostalCode,
  IssueModalStreet,
  IssueModalTownship,
} from './issueTextFields';
import { Toast } from './Toast';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** A report of a place, a building or an address that the map has wrong. */
export function LocationIssueModal({ isVisible, onClose }: Props) {
  const t = useStepTexts();
  return (
    <TesselCustomModal
      visible={isVisible}
      onRequestClose={onClose}
      dataAutomationId="location-issue"
    >
      <TesselCustomModal.Header title={t('location_issue_title')} onClose={onClose} />
      <IssueForm onClose={onClose} />
    </TesselCustomModal>
  );
}

/**
 * Each entry is the stored answer as well as the end of a text key and a test ID: 'pin_wrong' is
 * labelled by 'location_issue_type_pin_wrong'. A new entry therefore needs a text of its own.
 */
const issueTypes = ['building_missing', 'address_wrong', 'pin_wrong', 'other'];

function IssueForm({ onClose }: { onClose: () => void }) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const begin = useSetAtom(openIssueActionAtom);
  const send = useSetAtom(sendIssueActionAtom);
  // The request atom may hold nothing before the first send, hence the optional access; that
  // counts as not sending.
  const isSending = useAtomValue(submitBuildingRequestAtom)?.status === 'loading';
  // Undefined means that there is nothing to tell, and keeps the toast hidden.
  const [outcome, setOutcome] = useState<'success' | 'failure'>();
  const isSent = outcome === 'success';

  // The setter keeps its identity, so this fills the form when it mounts and does not overwrite
  // answers on later renders. The action returns nothing, which matters because React would take a
  // returned function as the effect's cleanup.
  useEffect(() => begin(), [begin]);

  async function submit() {
    // Takes away the toast of an earlier attempt, so that a second failure shows a new toast with
    // its own full time instead of leaving the old one running.
    setOutcome(undefined);
    const result = await send();
    // When an answer is missing, send resolves with undefined. No toast appears then; the fields
    // show their errors instead.
    setOutcome(result?.status);
  }
  // The toast restarts its timers whenever this function changes, so it is memoised against
  // renders of the form. That holds only while the owner passes a stable onClose.
  const endToast = useCallback(() => {
    setOutcome(undefined);
    // Closing waits for the end of the toast, so the agent can read that the report was sent.
    // After a failure only the toast goes.
    if (isSent) onClose();
  }, [isSent, onClose]);

  // Send is disabled while the request runs, and stays so after a success until the toast ends, so
  // a second press cannot send the same report again. After a failure it is enabled at once, even
  // while the toast still shows.
  return (
    <>
      <FormScrollView
        style={styles.form}
        contentContainerStyle={{ gap: spacing('x6'), padding: spacing('x4') }}
      >
        <IssueType />
        <Alert color="gray">
          <Alert.Icon />
          <Alert.Layout>
            <Alert.Layout.BodyText numberOfLines={0}>
              {t('location_issue_hint')}
            </Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
        <Text typography="label/m">{t('location_issue_address_title')}</Text>
        <IssueModalState />
        <IssueText field="city" Input={IssueModalCity} />
        <IssueText field="township" Input={IssueModalTownship} />
        <IssueText field="postalCode" Input={IssueModalPostalCode} />
        <IssueText field="street" Input={IssueModalStreet} />
        <Remarks />
      </FormScrollView>
      <Footer>
        <Footer.SecondaryAction onPress={onClose}>{t('location_cancel')}</Footer.SecondaryAction>
        <Footer.PrimaryAction onPress={submit} disabled={isSending || isSent}>
          {t(isSending ? 'location_issue_sending' : 'location_issue_send')}
        </Footer.PrimaryAction>
      </Footer>
      <Toast
        visible={outcome !== undefined}
        message={t(isSent ? 'location_issue_sent' : 'location_issue_failed')}
        isFailure={!isSent}
        icon={
          <Icon
            icon={
              isSent ? CheckRadioCircleCheckboxCheckCheckmarkConfirmFill : ErrorWarningAlertFill
            }
            color={isSent ? 'icon/active/tertiary' : 'icon/error/primary'}
          />
        }
        onDismiss={endToast}
      />
    </>
  );
}

function IssueType() {
  const t = useStepTexts();
  // Setting a value also clears the error flag, so the message below the choices disappears with
  // the first choice.
  const [{ value, hasError }, setValue] = useAtom(issueFieldAtoms.issueType);
  return (
    <View>
      <Text typography="label/m">{t('location_issue_type_title')}</Text>
      <RadioGroup value={value} onValueChange={setValue} labelFirst={false}>
        {issueTypes.map((type) => (
          <RadioGroup.Radio key={type} value={type} testID={`test-issue-type-option-${type}`}>
            <RadioGroup.Radio.Label>{t(`location_issue_type_${type}`)}</RadioGroup.Radio.Label>
          </RadioGroup.Radio>
        ))}
      </RadioGroup>
      {hasError && (
        <Text
          typography="caption/xs"
          color="text/error/primary"
          testID="test-issue-type-input-error-message"
        >
          {t('location_issue_type_error')}
        </Text>
      )}
    </View>
  );
}

function IssueModalState() {
  const t = useStepTexts();
  const [{ value, hasError, isAsked }, setValue] = useAtom(issueFieldAtoms.state);
  const options = useAtomValue(issueModalStateOptionsAtom);
  // The draft's own state comes with its display name, which can be shown without looking it up
  // among the options. Once another state is picked, value differs from state and no display name
  // is passed.
  const { state, stateInitialValue } = useAtomValue(locationIssueFormUIAtom);
  // The hooks above must run on each render, so leaving early is possible only from here on.
  if (!isAsked) return null;
  const title = t('location_state_title');
  return (
    <SheetPicker
      title={title}
      placeholder={t('select_an_option')}
      testID="test-issue-state"
      value={value}
      displayValue={value === state ? stateInitialValue : undefined}
      options={options.map(({ id, name }) => ({ value: id, label: name }))}
      onChange={setValue}
      error={hasError ? t('empty_error', { type: title }) : undefined}
      footer={<PlacesNotice listAtom={issueModalStatesResultAtom} />}
    />
  );
}

/**
 * The names are limited to the questions answered by free text; type and state have their own
 * components. The four inputs take the same props, so the type of one stands for them all.
 */
interface IssueTextProps {
  field: 'city' | 'township' | 'postalCode' | 'street';
  Input: typeof IssueModalCity;
}

/**
 * Joins one field atom to its input. A question that does not apply renders nothing, though its
 * atom may still hold a value from the draft; sending leaves such values out.
 */
function IssueText({ field, Input }: IssueTextProps) {
  const [{ value, hasError, isAsked }, setValue] = useAtom(issueFieldAtoms[field]);
  return isAsked ? <Input value={value} hasError={hasError} onValueChange={setValue} /> : null;
}

/**
 * Remarks are optional, so they bypass the field atoms: they have no error flag and are never
 * counted as missing.
 */
function Remarks() {
  const t = useStepTexts();
  const [value, setValue] = useAtom(issueModalRemarksAtom);
  return (
    <FieldInput
      title={t('location_issue_remarks_title')}
      note={`(${t('optional')})`}
      placeholder={t('location_issue_remarks_placeholder')}
      testID="test-issue-remarks"
      multiline
      style={styles.remarks}
      value={value}
      onChangeText={setValue}
    />
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, remarks: { minHeight: 80 } });
