import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { EditJobTitleForm } from './EditJobTitleForm';
import { editProfileDataUIAtom, setJobTitleActionAtom } from './jobTitleAtoms';

export function EditJobTitle() {
  const translate = useAgentsTranslation();
  const stored = useAtomValue(editProfileDataUIAtom).jobTitle;
  const save = useSetAtom(setJobTitleActionAtom);
  const [jobTitle, setJobTitle] = useState(stored);
  return (
    <Editor
      title={translate('job_title')}
      save={() => save(jobTitle.trim())}
      isSaveDisabled={jobTitle.trim() === stored}
      isContentScrollable={false}
    >
      <EditJobTitleForm jobTitle={jobTitle} onJobTitleChange={setJobTitle} />
    </Editor>
  );
}
