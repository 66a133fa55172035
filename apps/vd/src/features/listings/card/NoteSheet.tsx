import { AgentScope } from '@core/lifecycle';
import { useLeaveGuard, useQuestion } from '@core/questions';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Button } from '@vd/kit/Button';
import { Input } from '@vd/kit/Input';
import { useRef, useState } from 'react';

interface Props {
  listing: ManagedListing;
  /** The sheet is gone. */
  onClose: () => void;
}

/** The agent's own note on a listing. Nobody else sees it. */
export function NoteSheet({ listing: { id, notes = '' }, onClose }: Props) {
  const { listings } = useStore();
  const alertDialog = useAlertDialog();
  const ask = useQuestion();
  const { formatMessage } = useLocalize();
  const [note, setNote] = useState(notes);
  const [isVisible, setVisible] = useState(true);
  const [isSaving, setSaving] = useState(false);
  /** Tells whether the note is saved. */
  const saving = useRef<Promise<boolean>>(undefined);
  const [isSaved, setSaved] = useState(false);
  const isUnsaved = !isSaved && note !== notes;
  const text = (key: string) => formatMessage({ id: key });
  const question = {
    title: text('kit.leave_question'),
    text: text(isSaving ? 'listing.note.saving' : 'kit.changes_lost'),
    answer: text('kit.leave'),
    until: () => saving.current,
  };
  useLeaveGuard(isUnsaved, question);

  const save = async () => {
    const isSameAgent = AgentScope.watch();
    setSaving(true);
    saving.current = new Promise((resolve) => {
      const end = (isDone: boolean) => () => resolve(isDone);
      listings.addNote({ listingId: id, note: note.trim() }, end(true), end(false));
    });
    const isDone = await saving.current;
    saving.current = undefined;
    setSaving(false);
    if (isDone) {
      setSaved(true);
      setVisible(false);
    } else if (isSameAgent()) {
      alertDialog.show({
        title: text('common.unexpected_error'),
        buttons: [{ text: text('common.ok') }],
      });
    }
  };

  const leave = async () => {
    if (isUnsaved) {
      setVisible(false); // so that it can come back where the phone has closed it
      if (!(await ask(question))) return setVisible(true);
    }
    onClose();
  };

  return (
    <BottomModalView
      bodyStyle={{ gap: 8 }}
      title={text('listing.note')}
      isVisible={isVisible}
      onClosePress={() => setVisible(false)}
      onDismiss={leave}
    >
      <Input
        id="listing-note"
        accessibilityLabel={text('listing.note')}
        multiline
        numberOfLines={5}
        value={note}
        onChangeText={setNote}
      />
      <Button
        id="listing-note-save"
        isPrimary
        size={Button.sizes.Large}
        title={{ name: text('common.save') }}
        disabled={note === notes}
        isLoading={isSaving}
        onPress={save}
      />
    </BottomModalView>
  );
}
