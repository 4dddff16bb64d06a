import { useState } from 'react';
import { type NomineeFormStatus, UpdateNomineeDownloadModal } from './UpdateNomineeDownloadModal';
import { UpdateNomineeRedirectModal } from './UpdateNomineeRedirectModal';

/** How the nominee of funds is changed: the two ways, and the form of the second one. */
export function UpdateNominee({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const [form, setForm] = useState<NomineeFormStatus | ''>('');
  return (
    <>
      <UpdateNomineeRedirectModal isModalVisible={isVisible} onClose={onClose} onPressContinue={setForm} />
      <UpdateNomineeDownloadModal isModalVisible={Boolean(form)} onClose={() => setForm('')} type={form} />
    </>
  );
}
